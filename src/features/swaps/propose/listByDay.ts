import type { DateTime } from 'luxon';
import { remember } from '@/model/remember';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { readInstant } from '@/model/time/instants';

type Event = ScheduleEventWithRelations;
export type DayRow = { day: DateTime; event?: Event };

/** The shifts under the days on which they start in the zone. Those of a day keep their order. */
export function listByDay(events: readonly Event[], zone: DateTime['zone']): DayRow[] {
  const days = new Map<number, { day: DateTime; ofDay: Event[] }>();
  // Thousands of shifts start at few moments.
  const findDay = remember((startsAt: number) => {
    const day = readInstant(startsAt).setZone(zone).startOf('day');
    const found = days.get(day.toMillis()) ?? { day, ofDay: [] };
    days.set(day.toMillis(), found);
    return found;
  });
  for (const event of events) findDay(event.startsAt).ofDay.push(event);
  return [...days.values()]
    .sort((one, other) => one.day.toMillis() - other.day.toMillis())
    .flatMap(({ day, ofDay }) => [{ day }, ...ofDay.map((event) => ({ day, event }))]);
}
