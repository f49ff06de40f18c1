import { spawn } from 'node:child_process';
import { setTimeout as wait } from 'node:timers/promises';
import { build } from '../scripts/builds.mjs';

/** Serves a build with a service of its own, and stops with this process. */
export async function serve(name, port, sitePort) {
  const env = { ...process.env, PORT: port, SITE: await build(name), SITE_PORT: sitePort };
  const server = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], { env });
  process.once('exit', () => server.kill());
  const address = `http://localhost:${sitePort}/`;
  while (!(await fetch(address).catch(() => wait(100))));
  return address;
}

/** The app, and beside it an almost empty one of the same libraries. */
export const app = await serve('web', 4120, 4220);
export const floor = await serve('floor-web', 4121, 4221);
