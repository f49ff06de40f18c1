import { spawn } from 'node:child_process';
import { once } from 'node:events';

/** Runs a command to its end and tells whether it succeeded. A quiet one speaks up only if not. */
export async function run(command, { env, quiet = false, ...options } = {}) {
  const child = spawn(command, {
    shell: true,
    stdio: quiet ? 'pipe' : 'inherit',
    env: { ...process.env, ...env },
    ...options,
  });
  const output = [];
  for (const stream of [child.stdout, child.stderr]) stream?.on('data', (part) => output.push(part));
  const [code] = await once(child, 'close');
  if (code) process.stderr.write(Buffer.concat(output));
  return code === 0;
}
