import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { availableParallelism } from 'node:os';
import { isMainThread, parentPort, Worker, workerData } from 'node:worker_threads';

/**
 * Fails where the React Compiler passes over a component or hook, of which the bundler says nothing:
 * that one would be worked out anew at each drawing. Files taken whole are remembered.
 */

// The bundler's own compiler, wherever it is installed.
const preset = createRequire(import.meta.url).resolve('expo/internal/babel-preset');
const require = createRequire(createRequire(preset).resolve('babel-preset-expo'));
const compiler = require.resolve('babel-plugin-react-compiler');

function objections({ path, code }) {
  const found = [];
  const logEvent = (_, { kind, detail, data, fnLoc }) => {
    if (kind !== 'CompileError' && kind !== 'PipelineError') return;
    const { line } = (detail?.primaryLocation() ?? fnLoc)?.start ?? {};
    found.push(`${path}:${line} The React Compiler passes over this: ${detail?.reason ?? data}`);
  };
  require('@babel/core').transformSync(code, {
    filename: path,
    babelrc: false,
    configFile: false,
    code: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [[compiler, { panicThreshold: 'none', logger: { logEvent } }]],
  });
  return found;
}

const inWorker = (files) =>
  new Promise((resolve, reject) => {
    const worker = new Worker(new URL(import.meta.url), { workerData: files });
    worker.once('message', resolve).once('error', reject);
  });

async function check() {
  const cache = 'node_modules/.cache/compiled.json';
  const passed = new Set(existsSync(cache) ? JSON.parse(readFileSync(cache, 'utf8')) : []);
  const { version } = require('babel-plugin-react-compiler/package.json');
  const files = readdirSync('src', { recursive: true })
    .filter((name) => /(?<!\.test|\.d)\.tsx?$/.test(name))
    .map((name) => ({ path: `src/${name}`, code: readFileSync(`src/${name}`, 'utf8') }))
    .filter(({ code }) => /\buse[A-Z]|<[A-Z]/.test(code))
    .map((file) => {
      const hash = createHash('sha1')
        .update(version + file.path + file.code)
        .digest('base64');
      return { ...file, hash };
    });
  const changed = files.filter(({ hash }) => !passed.has(hash));

  const size = Math.max(50, Math.ceil(changed.length / availableParallelism()));
  const parts = [];
  for (let i = 0; i < changed.length; i += size) parts.push(changed.slice(i, i + size));
  const found = (await Promise.all(parts.map(inWorker))).flat();

  const isTaken = ({ path }) => !found.some((line) => line.startsWith(`${path}:`));
  mkdirSync('node_modules/.cache', { recursive: true });
  writeFileSync(cache, JSON.stringify(files.filter(isTaken).map(({ hash }) => hash)));
  if (found.length) console.error(found.join('\n'));
  process.exitCode = Number(found.length > 0);
}

if (isMainThread) await check();
else parentPort.postMessage(workerData.flatMap(objections));
