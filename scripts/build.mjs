import { relative } from 'node:path';
import { build } from './builds.mjs';

for (const name of process.argv.slice(2)) {
  const folder = await build(name);
  console.log(`Built into ${relative('.', folder)}`);
}
