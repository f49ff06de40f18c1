const { dirname, join, relative } = require('node:path');
const { existsSync } = require('node:fs');
const resolveAsReactNative = require('@react-native/jest-preset/jest/resolver');

const packages = new Map();

/** The nearest package.json above a file of a library. */
function packageOf(folder) {
  if (!packages.has(folder)) {
    const file = join(folder, 'package.json');
    packages.set(
      folder,
      existsSync(file) ? { folder, ...require(file) } : packageOf(dirname(folder)),
    );
  }
  return packages.get(folder);
}

/** Libraries name other files for phones than for Node, as the bundler heeds. */
module.exports = (path, options) => {
  const file = resolveAsReactNative(path, options);
  if (!file.includes('/node_modules/')) return file;
  const { folder, browser, 'react-native': native } = packageOf(dirname(file));
  const files = {
    ...(typeof browser === 'object' && browser),
    ...(typeof native === 'object' && native),
  };
  const other = files[`./${relative(folder, file)}`];
  return typeof other === 'string' ? join(folder, other) : file;
};
