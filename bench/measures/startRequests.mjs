import { fillLogin } from '../../e2e/signIn.ts';
import { open, openPage } from '../browser.mjs';
import { app } from '../sites.mjs';

const FIRST_SCREEN = '[role=tab]';

/** What the app asks the service when a person comes back who is still signed in. */
async function requestsAtStart() {
  const page = await openPage();
  await open(page, app);
  await fillLogin(page, 'Employee');
  await page.waitForSelector(FIRST_SCREEN);
  await page.goto('about:blank');

  // On a slow line requests that start together also run together.
  const devtools = await page.context().newCDPSession(page);
  const line = { offline: false, latency: 400, downloadThroughput: -1, uploadThroughput: -1 };
  await devtools.send('Network.emulateNetworkConditions', line);
  const requests = [];
  page.on('request', (request) => requests.push(request));
  await open(page, app, FIRST_SCREEN);
  const before = [...requests];
  await page.waitForLoadState('networkidle');
  await page.context().close();

  return before
    .filter((request) => !request.url().startsWith(app))
    .map((request) => {
      const { startTime, responseEnd } = request.timing();
      const text = [request.method(), request.url(), request.postData()].join(' ');
      return { text, start: startTime, end: startTime + responseEnd };
    });
}

/** The longest row of requests of which each started only when another had ended. */
function longestRow(requests) {
  const rows = [];
  for (const { start } of requests) {
    const before = rows.filter((_, at) => requests[at].end <= start);
    rows.push(1 + Math.max(0, ...before));
  }
  return Math.max(0, ...rows);
}

export async function measure() {
  const requests = await requestsAtStart();
  const different = new Set(requests.map(({ text }) => text));
  return [
    {
      name: 'Requests that wait for each other before the first screen',
      value: longestRow(requests),
      limit: 3,
    },
    { name: 'Requests sent twice', value: requests.length - different.size, limit: 0 },
  ];
}
