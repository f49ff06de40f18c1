/*
 * Starts the service and the app's development server together and prints the accounts to sign in
 * with. The public folder is made first, because the app's server is told to use it. Then the
 * script waits for both addresses and for the app's bundle before it prints the table.
 */
import { spawn } from 'node:child_process';
import { setTimeout as wait } from 'node:timers/promises';
import { accounts } from '../service/accounts.ts';
import { CODE } from '../service/data/logins.ts';
import { makePublicFolder, PUBLIC_FOLDER } from './publicFolder.mjs';

const service = 'http://localhost:4100';
const app = 'http://localhost:8081';

const servers = [];
/**
 * Until this is true, output of the servers is held back, to be shown only if one of them ends
 * early.
 */
let isReady = false;

/**
 * Exits at once after the kill signals, so the servers' own exit handlers do not run and turn a
 * Ctrl+C into code 1.
 */
function stop(code) {
  for (const server of servers) server.kill();
  process.exit(code);
}

/** One that ends by itself takes the other along, and says why. */
function serve(...args) {
  const env = {
    ...process.env,
    EXPO_NO_DOTENV: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_PUBLIC_FOLDER: PUBLIC_FOLDER,
    BROWSER: 'none',
  };
  const server = spawn(process.execPath, args, { env, stdio: ['ignore', 'pipe', 'pipe'] });
  const greeting = [];
  for (const stream of [server.stdout, server.stderr])
    stream.on('data', (text) => (isReady ? process.stdout.write(text) : greeting.push(text)));
  server.once('exit', () => {
    process.stderr.write(Buffer.concat(greeting));
    stop(1);
  });
  servers.push(server);
}

/**
 * A refused connection becomes undefined after 200 ms and leads to another try. Any response ends
 * the loop, even one with an error status.
 */
async function answer(address) {
  for (;;) {
    const response = await fetch(address).catch(() => wait(200));
    if (response) return response.text();
  }
}

for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => stop(0));
await makePublicFolder();
serve('--import', 'tsx', 'service/main.ts');
serve('node_modules/expo/bin/cli', 'start', '--port', new URL(app).port);

console.log('Starting. The first time takes a minute.');
await answer(service);
const page = await answer(app);
// The first visitor would wait for the app to be compiled.
await answer(new URL(/<script src="([^"]+)"/.exec(page)[1], app));
isReady = true;

/**
 * The longest entry plus three spaces: with 'Employee' (8) as the longest role, the column is 11
 * wide.
 */
const widthOf = (key) => Math.max(...accounts.map((account) => account[key].length)) + 3;
const table = accounts.map(
  ({ role, userName, password }) =>
    role.padEnd(widthOf('role')) + userName.padEnd(widthOf('userName')) + password,
);
console.log(`
The app       ${app}
The service   ${service}

${table.join('\n')}

Codes that would come by email or text message are ${CODE}.
Ctrl+C ends both.
`);
