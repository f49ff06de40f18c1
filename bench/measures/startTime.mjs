import { open, openPage } from '../browser.mjs';
import { app, floor } from '../sites.mjs';

const MOST = 1.4;
/** A telephone at the edge of its network: 1.4 Mbit a second, and half a second for each request. */
const SLOW_LINE = { latency: 560, downloadThroughput: 180_000, uploadThroughput: 84_000 };

async function time(address, line) {
  const page = await openPage({ slowdown: 4, line });
  const usableAfter = await open(page, address);
  await page.context().close();
  return usableAfter;
}

// Whatever else the machine does only adds time: the fastest round tells the most, and further
// chances add rounds to the earlier ones.
const fastest = new Map();

async function race(address, line) {
  const key = [address, line?.latency].join();
  fastest.set(key, Math.min(fastest.get(key) ?? Infinity, await time(address, line)));
  return Math.round(fastest.get(key));
}

async function compare(name, rounds, line) {
  let value, least;
  for (let round = 0; round < rounds; round++) {
    value = await race(app, line);
    least = await race(floor, line);
  }
  return {
    name,
    unit: 'ms',
    value,
    limit: Math.round(MOST * least),
    floor: least,
  };
}

/** The first visit, beside that of an almost empty app. */
export const measure = async () => [
  await compare('Browser start until usable, processor slowed 4 times', 8),
  await compare('  on a slow mobile network, too', 4, SLOW_LINE),
];
