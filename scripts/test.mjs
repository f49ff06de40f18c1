import { findBrowser } from './browser.mjs';
import { build } from './builds.mjs';
import { run } from './run.mjs';

if (!(await run('jest'))) process.exit(1);

await build('web');
const env = { CHROMIUM: await findBrowser() };
if (!(await run('playwright test', { env }))) process.exit(1);
