import type { DateTime } from 'luxon';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';

type Event = ScheduleEventWithRelations;
export type DayRow = { day: DateTime; event?: Event };

/** The shifts under the days on which they start in the zone. Those of a day keep their order. */
export function listByDay(events: readonly Event[], zone: DateTime['zone']): DayRow[] {
  const days = new Map<number, DayRow[]>();
  for (const event of events) {
    const day = event.startsAtDateTime.setZone(zone).startOf('day');
    const rows = days.get(day.toMillis()) ?? [{ day }];
    days.set(day.toMillis(), [...rows, { day, event }]);
  }
  return [...days].sort(([one], [other]) => one - other).flatMap(([, rows]) => rows);
}
