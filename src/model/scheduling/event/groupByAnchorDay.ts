import { DateTime } from 'luxon';
import type { ScheduleEvent } from './ScheduleEvent';
import type { ScheduleShiftOverTwoDaysDisplay } from './ScheduleShiftOverTwoDaysDisplay';

export type DayOfEvents<Event> = {
  /** The start of the calendar day here; which one it is, each shift's own zone has said. */
  day: DateTime;
  events: Event[];
};

/** The days on which shifts are listed, from the first to the last. Those of a day keep their order. */
export function groupByAnchorDay<Event extends ScheduleEvent>(
  events: readonly Event[],
  display: ScheduleShiftOverTwoDaysDisplay,
): DayOfEvents<Event>[] {
  const days = new Map<string, DayOfEvents<Event>>();
  for (const event of events) {
    const { year, month, day } = event.getAnchorDate(display);
    const key = [year, month, day].join('-');
    const found = days.get(key);
    if (found) found.events.push(event);
    else days.set(key, { day: DateTime.local(year, month, day), events: [event] });
  }
  return [...days.values()].sort((one, other) => one.day.toMillis() - other.day.toMillis());
}
