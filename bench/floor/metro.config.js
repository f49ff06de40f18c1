/**
 * Starts from Expo's defaults for this folder, watches the node_modules two folders up, and
 * applies smallWebFiles.
 */
const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { smallWebFiles } = require('../../scripts/bundler/smallWebFiles.js');

const config = getDefaultConfig(__dirname);
config.watchFolders = [resolve(__dirname, '../../node_modules')];
module.exports = smallWebFiles(config);
