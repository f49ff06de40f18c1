import { openPage } from '../browser.mjs';
import { serve } from '../sites.mjs';

const PAGES = 2;
const ROUNDS = 4;
const FRAMES = 120;
/** In milliseconds: sixty frames a second. */
const FRAME = 1000 / 60;
const LONG = 50;
/** Pixels a second: as fast as a thumb that looks for a name. */
const SPEED = 2_000;
/** How much slower the processor of a phone is. */
const SLOWDOWN = 4;

/** Scrolls by the same way in each frame, and tells how many pixels of rows were ready beyond the screen. */
const scroll = ([row, way, frames]) =>
  new Promise((resolve) => {
    const scrollable = [...document.querySelectorAll('*')].filter((element) =>
      ['auto', 'scroll'].includes(getComputedStyle(element).overflowY),
    );
    const list = scrollable.reduce((one, other) =>
      other.scrollHeight > one.scrollHeight ? other : one,
    );
    const ready = [];
    const step = () => {
      if (ready.length === frames) return resolve(ready);
      performance.mark('frame');
      list.scrollTop += way;
      const rows = [...list.querySelectorAll(row)].map((one) => one.getBoundingClientRect());
      const { top, bottom } = list.getBoundingClientRect();
      ready.push(way < 0 ? top - rows[0].top : rows.at(-1).bottom - bottom);
      requestAnimationFrame(step);
    };
    list.scrollTop = way < 0 ? list.scrollHeight : 0;
    // The first rows have to come back.
    setTimeout(step, 500);
  });

/** The processor's time for each frame of the page, in milliseconds. */
function readFrames({ traceEvents }) {
  const marks = traceEvents.filter(({ name }) => name === 'frame');
  const [{ pid, tid }] = marks;
  const starts = marks.map(({ ts }) => ts);
  const frames = starts.map(() => 0);
  for (const task of traceEvents) {
    if (task.name !== 'RunTask' || task.pid !== pid || task.tid !== tid) continue;
    const frame = starts.findLastIndex((start) => start < task.ts + task.dur);
    if (frame >= 0) frames[frame] += (task.tdur ?? 0) / 1000;
  }
  return frames;
}

async function measureRounds(address, row, isUpwards) {
  const page = await openPage();
  const browser = page.context().browser();
  await page.goto(address);
  await page.locator(row).nth(5).waitFor();
  await page.waitForLoadState('networkidle');
  const rounds = [];
  for (let round = 0; round < ROUNDS; round++) {
    const categories = ['disabled-by-default-devtools.timeline', 'blink.user_timing'];
    await browser.startTracing(page, { categories });
    const way = ((isUpwards ? -SPEED : SPEED) * FRAME) / 1000;
    const ready = await page.evaluate(scroll, [row, way, FRAMES]);
    const frames = readFrames(JSON.parse(await browser.stopTracing()));
    rounds.push(frames.map((time, at) => ({ time: time * SLOWDOWN, ready: ready[at] })));
  }
  await page.context().close();
  return rounds;
}

async function measureList(...list) {
  const rounds = [];
  for (let page = 0; page < PAGES; page++) rounds.push(...(await measureRounds(...list)));
  // Each round does the same in the same frame: what takes longer in one is the machine's doing.
  return rounds[0].map((_, at) =>
    rounds.map((round) => round[at]).reduce((one, other) => (other.time < one.time ? other : one)),
  );
}

/** Long lists on a phone whose processor is 4 times slower. */
export async function measure() {
  const address = await serve('gallery');
  const rows = [];
  for (const [name, page, row, isUpwards] of [
    ['2,000 people', 'selector', '[role=checkbox]'],
    ['2,000 cards of shifts', 'card-list', '[role=button]'],
    ['2,000 rooms of the chat', 'rooms', '[role=button]'],
    ['5,000 messages', 'talk', '[dir=auto]', true],
  ]) {
    const frames = await measureList(`${address}#${page}`, row, isUpwards);
    const sum = frames.reduce((total, { time }) => total + Math.max(time, FRAME), 0);
    // Meanwhile the screen scrolls on.
    const isBlank = ({ time, ready }) => ready < (SPEED * Math.max(time, FRAME)) / 1000;
    rows.push(
      {
        name: `Time of a frame in a list of ${name}, processor slowed 4 times`,
        unit: 'ms',
        value: Number((sum / FRAMES).toFixed(1)),
        // 55 frames a second.
        limit: 18.2,
        floor: Number(FRAME.toFixed(1)),
      },
      {
        name: '  frames over 50 ms',
        value: frames.filter(({ time }) => time > LONG).length,
        limit: 0,
      },
      { name: '  frames with a blank part', value: frames.filter(isBlank).length, limit: 0 },
    );
  }
  return rows;
}
