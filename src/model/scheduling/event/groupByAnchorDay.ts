import type { DateTime } from 'luxon';
import { remember } from '@/model/remember';
import { readDay } from '@/model/time/instants';
import { getAnchor } from './getAnchorDate';
import type { ScheduleEvent } from './ScheduleEvent';
import type { ScheduleShiftOverTwoDaysDisplay } from './ScheduleShiftOverTwoDaysDisplay';

export type DayOfEvents<Event> = {
  /** The start of the calendar day, in UTC; which one it is, each shift's own zone has said. */
  day: DateTime;
  events: Event[];
};

/** The days on which shifts are listed, from the first to the last. Those of a day keep their order. */
export function groupByAnchorDay<Event extends ScheduleEvent>(
  events: readonly Event[],
  display: ScheduleShiftOverTwoDaysDisplay,
): DayOfEvents<Event>[] {
  const days = new Map<number, DayOfEvents<Event>>();
  // Thousands of shifts begin at few moments; reading the dates of each takes longer than their answer.
  const findDay = remember((anchor: number, zone: string) => {
    const day = readDay(anchor, zone).startOf('day');
    const found = days.get(day.toMillis()) ?? { day, events: [] };
    days.set(day.toMillis(), found);
    return found;
  });
  for (const event of events)
    findDay(getAnchor(event, display), event.timeZone ?? '').events.push(event);
  return [...days.values()].sort((one, other) => one.day.toMillis() - other.day.toMillis());
}
