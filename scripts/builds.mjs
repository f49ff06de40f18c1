import { createHash } from 'node:crypto';
import {
  cpSync,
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
import { run } from './run.mjs';

const app = { project: '.', sources: ['index.ts', 'src', 'assets', 'public', 'app.config.js'] };
const floor = { project: 'bench/floor', sources: ['bench/floor'] };
const builds = {
  web: { platform: 'web', ...app },
  android: { platform: 'android', ...app },
  gallery: { platform: 'web', project: 'e2e/gallery', sources: ['e2e/gallery', 'src', 'public'] },
  'floor-web': { platform: 'web', ...floor },
  'floor-android': { platform: 'android', ...floor },
};
const commonSources = [
  'package-lock.json',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'scripts/bundler',
];

const require = createRequire(import.meta.url);

function filesIn(path) {
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path)
    .filter((name) => name !== '.expo' && name !== 'public')
    .flatMap((name) => filesIn(join(path, name)));
}

/** Changes with every file and setting that the build is made from. */
function fingerprint(sources) {
  const settingFiles = readdirSync('.').filter((name) => name.startsWith('.env'));
  const hash = createHash('sha1').update(require('../metro.config.js').cacheVersion);
  for (const file of [...sources, ...commonSources, ...settingFiles].flatMap(filesIn))
    hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
}

/** Builds into a folder of dist/, unless the same build stands there already. */
export async function build(name) {
  const { platform, project, sources } = builds[name];
  const folder = resolve('dist', name);
  const mark = `${folder}.sha1`;
  const isBuilt = existsSync(folder) && existsSync(mark);
  if (isBuilt && readFileSync(mark, 'utf8') === fingerprint(sources)) return folder;

  if (sources.includes('public')) await import('./fonts.mjs');
  // The bundler takes the page and its fonts from the project's own folder only.
  if (name === 'gallery') cpSync('public', `${project}/public`, { recursive: true });
  const made = fingerprint(sources);
  const unfinished = `${folder}.${process.pid}`;
  const isDone = await run(`expo export --platform ${platform} --output-dir ${unfinished}`, {
    cwd: project,
    print: 'failure',
    env: {
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      // What browsers fetch has no place in a phone's build.
      ...(platform !== 'web' && { EXPO_PUBLIC_FOLDER: 'none' }),
    },
  });
  if (!isDone) process.exit(1);

  rmSync(folder, { recursive: true, force: true });
  renameSync(unfinished, folder);
  writeFileSync(mark, made);
  return folder;
}
