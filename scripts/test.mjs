import { findBrowser } from './browser.mjs';
import { build } from './builds.mjs';
import { run } from './run.mjs';

// The journeys have a service of their own, whatever people get.
process.env.EXPO_NO_DOTENV = '1';

async function buildPages() {
  await build('web');
  await build('gallery');
}

const [isRight, worksOnPhones, CHROMIUM] = await Promise.all([
  run('jest'),
  run('jest --config phone/jest.config.js', { print: 'failure' }),
  findBrowser(),
  buildPages(),
]);
if (!isRight || !worksOnPhones || !(await run('playwright test', { env: { CHROMIUM } })))
  process.exit(1);
