const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { version } = require('./package.json');
const { smallWebFiles } = require('./scripts/bundler/smallWebFiles.js');

const src = join(__dirname, 'src');
/** The names of the settings that the app asks for. */
const settings = readdirSync(src, { recursive: true })
  .filter((file) => /\.tsx?$/.test(file))
  .flatMap(
    (file) =>
      readFileSync(join(src, file), 'utf8').match(/(?<=process\.env\.EXPO_PUBLIC_)\w+/g) ?? [],
  );
// The bundler only fills in names with this prefix, under which nobody sets them.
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
