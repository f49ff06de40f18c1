import { createHash } from 'node:crypto';
import {
  existsSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { createRequire } from 'node:module';
import { join, resolve } from 'node:path';
import { makePublicFolder, PUBLIC_FOLDER } from './publicFolder.mjs';
import { run } from './run.mjs';

const app = { entry: './index.ts', sources: ['index.ts', 'src', 'assets', 'public'] };
/** Almost empty, without the app's page. */
const floor = { entry: './bench/floor.tsx', sources: ['bench/floor.tsx'] };
const builds = {
  web: { platform: 'web', ...app },
  android: { platform: 'android', ...app },
  gallery: {
    platform: 'web',
    entry: './e2e/gallery/index.tsx',
    sources: ['e2e/gallery', 'bench/shiftsAnswer.ts', 'src', 'public'],
  },
  'floor-web': { platform: 'web', ...floor },
  'floor-android': { platform: 'android', ...floor },
};
const commonSources = [
  'app.config.js',
  'package-lock.json',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'scripts/builds.mjs',
  'scripts/bundler',
  'scripts/publicFolder.mjs',
];

const require = createRequire(import.meta.url);

const filesIn = (path) =>
  statSync(path).isDirectory()
    ? readdirSync(path).flatMap((name) => filesIn(join(path, name)))
    : [path];

/** Changes with every file and setting that the build is made from. */
function fingerprint(sources) {
  const settingFiles = process.env.EXPO_NO_DOTENV
    ? []
    : readdirSync('.').filter((name) => name.startsWith('.env'));
  const hash = createHash('sha1').update(require('../metro.config.js').cacheVersion);
  for (const file of [...sources, ...commonSources, ...settingFiles].flatMap(filesIn))
    hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
}

/** The app's own script is the longest way to the first screen. */
function fetchScriptFirst(folder) {
  const path = join(folder, 'index.html');
  const page = readFileSync(path, 'utf8');
  const [, script] = /<script src="([^"]+\/index-[^"]+)"/.exec(page);
  const preload = `<link rel="preload" href="${script}" as="script" />\n    `;
  writeFileSync(path, page.replace('<link rel="later"', `${preload}$&`));
}

/** Builds into a folder of dist/, unless the same build stands there already. */
export async function build(name) {
  const { platform, entry, sources } = builds[name];
  const folder = resolve('dist', name);
  const mark = `${folder}.sha1`;
  const isBuilt = existsSync(folder) && existsSync(mark);
  if (isBuilt && readFileSync(mark, 'utf8') === fingerprint(sources)) return folder;

  const hasPage = sources.includes('public');
  if (hasPage) await makePublicFolder();
  const made = fingerprint(sources);
  const unfinished = `${folder}.${process.pid}`;
  const isDone = await run(`expo export --platform ${platform} --output-dir ${unfinished}`, {
    print: 'failure',
    env: {
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      ENTRY: entry,
      // What browsers fetch has no place in a phone's build.
      EXPO_PUBLIC_FOLDER: hasPage && platform === 'web' ? PUBLIC_FOLDER : 'none',
    },
  });
  if (!isDone) process.exit(1);
  if (name === 'web') fetchScriptFirst(unfinished);

  rmSync(folder, { recursive: true, force: true });
  renameSync(unfinished, folder);
  writeFileSync(mark, made);
  return folder;
}
