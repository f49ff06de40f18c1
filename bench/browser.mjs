import { chromium } from 'playwright-core';
import { findBrowser } from '../scripts/browser.mjs';

const browser = await chromium.launch({
  executablePath: await findBrowser(),
  args: [
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--no-first-run',
    // The built app asks where `npm start` answers.
    '--host-resolver-rules=MAP localhost:4100 localhost:4120',
  ],
});
export const closeBrowser = () => browser.close();

/** A page that knows nothing yet, on a phone's screen. */
export async function openPage({ slowdown = 1 } = {}) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'en-CA',
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return page;
}

/** Opens the address, and tells after how many milliseconds the page can be used. */
export async function open(page, address, usable = 'input') {
  await page.goto(address, { waitUntil: 'commit' });
  const time = await page.waitForFunction(
    (selector) => document.querySelector(selector) && performance.now(),
    usable,
  );
  return time.jsonValue();
}
