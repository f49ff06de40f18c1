import { chromium } from 'playwright-core';
import { findBrowser } from '../scripts/browser.mjs';
import { servicePort } from './sites.mjs';

const browser = await chromium.launch({
  executablePath: await findBrowser(),
  args: [
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--no-first-run',
    // The built app asks where `npm start` answers.
    `--host-resolver-rules=MAP localhost:4100 localhost:${servicePort}`,
  ],
});

/** A page that knows nothing yet, on a phone's screen. */
export async function openPage({ slowdown = 1, line } = {}) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'en-CA',
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  if (line) await slowDown(page, line);
  return page;
}

/** Gives a page a slower line: `latency` in milliseconds, the rest in bytes a second. */
export async function slowDown(page, line) {
  const devtools = await page.context().newCDPSession(page);
  const unlimited = { downloadThroughput: -1, uploadThroughput: -1 };
  await devtools.send('Network.emulateNetworkConditions', {
    offline: false,
    ...unlimited,
    ...line,
  });
}

/** Opens the address, and tells after how many milliseconds there is something to use. */
export async function open(page, address, something = 'input') {
  await page.goto(address, { waitUntil: 'commit' });
  return page.evaluate(
    (selector) =>
      new Promise((resolve) => {
        const look = () => document.querySelector(selector) && resolve(performance.now());
        new MutationObserver(look).observe(document, { childList: true, subtree: true });
        look();
      }),
    something,
  );
}
