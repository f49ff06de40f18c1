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

async function measureRound(address) {
  const page = await openPage({ slowdown: 4 });
  await page.goto(`${address}#selector`);
  await page.getByRole('checkbox').nth(10).waitFor();
  await page.waitForLoadState('networkidle');
  const list = await frameTime(page);

  await page.goto('about:blank');
  await page.setContent('<div style="height: 100000px">An empty page</div>');
  const empty = await frameTime(page);
  await page.context().close();
  return { list, empty };
}

/** A list of 2,000 people with their pictures, beside a page with nothing on it. */
export async function measure() {
  const address = await serve('gallery');
  const rounds = [];
  for (let round = 0; round < ROUNDS; round++) rounds.push(await measureRound(address));
  const figure = (of) => Number(median(rounds.map((round) => round[of])).toFixed(1));
  return [
    {
      name: 'Time of a frame in a list of 2,000 people, processor slowed 4 times',
      unit: 'ms',
      value: figure('list'),
      // 55 frames a second.
      limit: 18.2,
      floor: figure('empty'),
    },
  ];
}
