import { app, floor } from '../sites.mjs';
import { open, openPage } from '../browser.mjs';
import { median } from '../median.mjs';

const ROUNDS = 9;
/** The floor holds one text field; the login holds a form, texts in three languages and a store. */
const MOST = 3;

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
  const least = median(times.floor);
  return [
    {
      name: 'Browser start until usable, processor slowed 4 times',
      unit: 'ms',
      value: Math.round(median(times.app)),
      limit: Math.round(MOST * least),
      floor: Math.round(least),
    },
  ];
}
