import type { DateTime } from 'luxon';
import { type DayOfEvents, groupByAnchorDay } from '@/model/scheduling/event/groupByAnchorDay';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleShiftOverTwoDaysDisplay } from '@/model/scheduling/event/ScheduleShiftOverTwoDaysDisplay';

/** The shifts to clock by day. Who may start an unplanned one finds today among the days in any case. */
export function listDaysToClock<Event extends ScheduleEvent>(
  events: readonly Event[],
  display: ScheduleShiftOverTwoDaysDisplay,
  today: DateTime,
  fromPunchEnabled: boolean,
): DayOfEvents<Event>[] {
  const inOrder = [...events].sort((one, other) => (one.startsAt || 0) - (other.startsAt || 0));
  const days = groupByAnchorDay(inOrder, display);
  if (!fromPunchEnabled || days.some(({ day }) => day.equals(today))) return days;
  return [...days, { day: today, events: [] }].sort(
    (one, other) => one.day.toMillis() - other.day.toMillis(),
  );
}
