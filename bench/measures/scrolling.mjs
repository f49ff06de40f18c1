import { openPage } from '../browser.mjs';
import { median } from '../median.ts';
import { serve } from '../sites.mjs';

const ROUNDS = 5;
/** Pixels a second: as fast as a thumb that looks for a name. */
const SPEED = 2_000;
const SECONDS = 4;

/** The mean time from one frame to the next while the page scrolls, in milliseconds. */
async function frameTime(page) {
  const devtools = await page.context().newCDPSession(page);
  await page.evaluate(() => {
    const count = (time) => {
      globalThis.frames.push(time);
      requestAnimationFrame(count);
    };
    globalThis.frames = [];
    requestAnimationFrame(count);
  });
  await devtools.send('Input.synthesizeScrollGesture', {
    x: 200,
    y: 600,
    yDistance: -SPEED * SECONDS,
    speed: SPEED,
    gestureSourceType: 'mouse',
    preventFling: true,
  });
  const frames = await page.evaluate(() => globalThis.frames);
  return (frames.at(-1) - frames[0]) / (frames.length - 1);
}

async function measurePage(open) {
  const page = await openPage({ slowdown: 4 });
  await open(page);
  const time = await frameTime(page);
  await page.context().close();
  return time;
}

/** Lists of 2,000 rows, beside a page with nothing on it. */
export async function measure() {
  const address = await serve('gallery');
  const openList = (name, role) => async (page) => {
    await page.goto(`${address}#${name}`);
    await page.getByRole(role).nth(5).waitFor();
    await page.waitForLoadState('networkidle');
  };
  const pages = {
    people: openList('selector', 'checkbox'),
    'cards of shifts': openList('card-list', 'button'),
    empty: (page) => page.setContent('<div style="height: 100000px">An empty page</div>'),
  };
  const times = Object.fromEntries(Object.keys(pages).map((name) => [name, []]));
  for (let round = 0; round < ROUNDS; round++)
    for (const [name, open] of Object.entries(pages)) times[name].push(await measurePage(open));

  const figure = (name) => Number(median(times[name]).toFixed(1));
  return ['people', 'cards of shifts'].map((name) => ({
    name: `Time of a frame in a list of 2,000 ${name}, processor slowed 4 times`,
    unit: 'ms',
    value: figure(name),
    // 55 frames a second.
    limit: 18.2,
    floor: figure('empty'),
  }));
}
