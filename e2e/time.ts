import type { Page } from '@playwright/test';
import { DateTime, Duration, type DateObjectUnits, type DurationLikeObject } from 'luxon';
import type { Journey } from './journey';

/** The service and the browser begin at a time of next week: `{ weekday: 2, hour: 5 }` on Tuesday. */
export async function beginAt(page: Page, journey: Journey, time: DateObjectUnits): Promise<void> {
  const thisWeek = DateTime.local({ zone: 'America/Toronto' }).startOf('week');
  const start = thisWeek.plus({ weeks: 1 }).set(time);
  await journey.advance({ milliseconds: start.diffNow().toMillis() });
  await page.clock.install({ time: start.toJSDate() });
}

/** The time passes for both, too fast for anything that happens in between. */
export async function pass(page: Page, journey: Journey, time: DurationLikeObject): Promise<void> {
  await journey.advance(time);
  await page.clock.fastForward(Duration.fromObject(time).toMillis());
}
