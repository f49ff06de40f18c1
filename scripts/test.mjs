import { findBrowser } from './browser.mjs';
import { build } from './builds.mjs';
import { run } from './run.mjs';

async function buildPages() {
  await build('web');
  await build('gallery');
}

const [isRight, CHROMIUM] = await Promise.all([run('jest'), findBrowser(), buildPages()]);
if (!isRight || !(await run('playwright test', { env: { CHROMIUM } }))) process.exit(1);
