import { setTimeout as wait } from 'node:timers/promises';
import { openCompanies } from '../../e2e/openCompanies.ts';
import { fillLogin } from '../../e2e/signIn.ts';
import { open, openPage, slowDown } from '../browser.mjs';
import { app } from '../sites.mjs';

const FIRST_SCREEN = '[role=tab]';
/** In milliseconds: after that long nothing more is asked by itself. */
const QUIET = 1500;

/** What the app asks the service while something is done, and until nothing more comes after it. */
async function requestsOf(page, act) {
  const requests = [];
  const note = (request) => !request.url().startsWith(app) && requests.push(request);
  page.on('request', note);
  await act();
  const beforeScreen = [...requests];
  for (let answered = -1; answered < requests.length;) {
    answered = requests.length;
    await Promise.all(requests.map((request) => request.response()));
    await wait(QUIET);
  }
  page.off('request', note);
  return { all: requests, beforeScreen };
}

/** Signs in, comes back later, and goes on to another company. */
async function visit() {
  const page = await openPage();
  await open(page, app);
  await fillLogin(page, 'In seven companies');
  const openCompany = (name) => async () => {
    await page.getByText(name).click();
    await page.waitForSelector(FIRST_SCREEN);
  };
  const opened = await requestsOf(page, openCompany('Lafleur Bakery'));

  await page.goto('about:blank');
  // On a slow line requests that start together also run together.
  await slowDown(page, { latency: 400 });
  const restarted = await requestsOf(page, () => open(page, app, FIRST_SCREEN));

  await openCompanies(page);
  const changed = await requestsOf(page, openCompany('Harbour View Hotel'));
  await page.context().close();
  return { opened, restarted, changed };
}

/** The longest row of requests of which each started only when another had ended. */
function longestRow(requests) {
  const times = requests.map((request) => {
    const { startTime, responseEnd } = request.timing();
    return { start: startTime, end: startTime + responseEnd };
  });
  const rows = [];
  for (const { start } of times) {
    const before = rows.filter((_, at) => times[at].end <= start);
    rows.push(1 + Math.max(0, ...before));
  }
  return Math.max(0, ...rows);
}

function countRepeated({ all }) {
  const texts = all.map((request) =>
    [request.method(), request.url(), request.postData()].join(' '),
  );
  return texts.length - new Set(texts).size;
}

export async function measure() {
  const { opened, restarted, changed } = await visit();
  return [
    {
      name: 'Requests that wait for each other before the first screen',
      value: longestRow(restarted.beforeScreen),
      limit: 3,
    },
    { name: 'Requests sent twice at the start', value: countRepeated(restarted), limit: 0 },
    {
      name: '  while a company opens',
      value: countRepeated(opened) + countRepeated(changed),
      limit: 0,
    },
  ];
}
