import { app, floor } from '../sites.mjs';
import { open, openPage } from '../browser.mjs';

const ROUNDS = 15;
const MOST = 1.5;

async function time(address) {
  const page = await openPage({ slowdown: 4 });
  const usableAfter = await open(page, address);
  await page.context().close();
  return usableAfter;
}

export async function measure() {
  const times = { app: [], floor: [] };
  for (let round = 0; round < ROUNDS; round++) {
    times.app.push(await time(app));
    times.floor.push(await time(floor));
  }
  // Whatever else the machine does only adds time: the fastest round tells the most.
  const least = Math.min(...times.floor);
  return [
    {
      name: 'Browser start until usable, processor slowed 4 times',
      unit: 'ms',
      value: Math.round(Math.min(...times.app)),
      limit: Math.round(MOST * least),
      floor: Math.round(least),
    },
  ];
}
