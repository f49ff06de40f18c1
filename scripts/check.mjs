import { run } from './run.mjs';

const results = await Promise.all(
  [
    'prettier --check --cache --log-level warn .',
    'oxlint --type-aware',
    'tsc --noEmit',
    'node scripts/compiled.mjs',
  ].map((command) => run(command, { print: 'failure' })),
);
if (results.includes(false)) process.exit(1);
