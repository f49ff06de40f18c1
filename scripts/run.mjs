import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { delimiter, resolve } from 'node:path';

const PATH = [resolve('node_modules/.bin'), process.env.PATH].join(delimiter);

/**
 * Runs a command to its end and tells whether it succeeded.
 * Its output appears always, only on failure, or never.
 */
export async function run(command, { print = 'always', env, cwd } = {}) {
  const child = spawn(command, {
    cwd,
    env: { ...process.env, PATH, ...env },
    shell: true,
    stdio: print === 'always' ? 'inherit' : 'pipe',
  });
  const output = [];
  for (const stream of [child.stdout, child.stderr])
    stream?.on('data', (part) => output.push(part));
  const [code] = await once(child, 'close');
  if (code && print === 'failure') process.stderr.write(Buffer.concat(output));
  return code === 0;
}
