const { existsSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { version } = require('./package.json');
const { smallWebFiles } = require('./scripts/bundler/smallWebFiles.js');

// The build reads its settings under their own names; the bundler only fills in names with this prefix.
const settings = [
  'CURRENT_ENV',
  'API_URL',
  'CHAT_API_URL',
  'PROD_API_URL',
  'PROD_CHAT_API_URL',
  'MARKETPLACE_URL',
  'HELP_URL',
  'TIPS_URL',
  'SENTRY_DSN',
  'BEARER',
  'ANDROID_STORE_URL',
  'IOS_STORE_URL',
  'RECAPTCHA_SITE_KEY_IOS',
  'RECAPTCHA_SITE_KEY_ANDROID',
  'RECAPTCHA_TOKEN',
  'APPLE_SERVICE_ID',
  'MICROSOFT_CLIENT_ID',
  'MICROSOFT_AUTHORITY',
  'GOOGLE_WEB_CLIENT_ID',
  'GOOGLE_AUTHORITY',
  'PUSH_TOKEN',
  'MAP_TILES_URL',
];
for (const name of settings)
  if (process.env[name] !== undefined) process.env[`EXPO_PUBLIC_${name}`] = process.env[name];
process.env.EXPO_PUBLIC_APP_VERSION = version;

const config = getDefaultConfig(__dirname);
// A file compiled with other settings must not come from the bundler's cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env).filter(
    ([name]) => name.startsWith('EXPO_PUBLIC_') && name !== 'EXPO_PUBLIC_FOLDER',
  ),
);

/** What the bundles take in place of a module. */
function replacementOf(name) {
  // It records a browser's page for crash reports, which only phones send.
  if (name.startsWith('@sentry-internal/replay')) return { type: 'empty' };
  // Of thousands of icons, only those that src/ names.
  const [, list] = /\/glyphmaps\/(Material\w+\.json)$/.exec(name) ?? [];
  const shortList = list && join(__dirname, 'dist/glyphs', list);
  if (shortList && existsSync(shortList)) return { type: 'sourceFile', filePath: shortList };
}

// The project's other bundles differ only in where they begin, and share the bundler's cache.
const { ENTRY = './index.ts' } = process.env;
config.resolver.resolveRequest = (context, name, platform) => {
  const isEntry = dirname(context.originModulePath) === __dirname && name === './index.ts';
  return replacementOf(name) ?? context.resolveRequest(context, isEntry ? ENTRY : name, platform);
};
module.exports = smallWebFiles(config);
