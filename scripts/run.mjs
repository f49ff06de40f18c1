import { spawn } from 'node:child_process';
import { once } from 'node:events';

/**
 * Runs a command to its end and tells whether it succeeded.
 * With `print` at "failure" its output appears only then, with "never" not at all.
 */
export async function run(command, { print = 'always', env, cwd } = {}) {
  const child = spawn(command, {
    cwd,
    env: { ...process.env, ...env },
    shell: true,
    stdio: print === 'always' ? 'inherit' : 'pipe',
  });
  const output = [];
  for (const stream of [child.stdout, child.stderr]) stream?.on('data', (part) => output.push(part));
  const [code] = await once(child, 'close');
  if (code && print === 'failure') process.stderr.write(Buffer.concat(output));
  return code === 0;
}
