import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { build } from '../scripts/builds.mjs';

async function freePort() {
  const server = createServer().listen(0);
  await once(server, 'listening');
  const { port } = server.address();
  server.close();
  return port;
}

/** Serves a build, and the service for it, for as long as this process runs. */
export async function serve(name, servicePort) {
  const PORT = servicePort ?? (await freePort());
  const SITE_PORT = await freePort();
  const server = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], {
    env: { ...process.env, PORT, SITE: await build(name), SITE_PORT },
  });
  process.once('exit', () => server.kill());
  const address = `http://localhost:${SITE_PORT}/`;
  while (!(await fetch(address).catch(() => wait(100))));
  return address;
}

export const servicePort = await freePort();
/** The app, and beside it an almost empty one of the same libraries. */
export const app = await serve('web', servicePort);
export const floor = await serve('floor-web');
