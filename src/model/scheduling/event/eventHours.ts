import type { DateTime } from 'luxon';
import type { ScheduleEvent } from './ScheduleEvent';

type FormatTime = (dateTime: DateTime) => string;

/** "22:00" or "Mon 22:00" */
export function formatEventTime(
  dateTime: DateTime,
  formatTime: FormatTime,
  withWeekday = false,
): string {
  const time = formatTime(dateTime);
  return withWeekday ? `${dateTime.weekdayShort} ${time}` : time;
}

/** The service may not know the end yet, or not want it seen. */
export const isEndKnown = ({ endsAtDateTime, hideEndsAt }: ScheduleEvent): boolean =>
  !hideEndsAt && endsAtDateTime.isValid;

/** "22:00 - Tue 6:00", as clocks show it where the shift is. */
export function formatEventHours(
  event: ScheduleEvent,
  formatTime: FormatTime,
  withStartWeekday?: boolean,
  withEndWeekday?: boolean,
): string {
  const start = formatEventTime(event.startsAtDateTime, formatTime, withStartWeekday);
  const end = isEndKnown(event)
    ? formatEventTime(event.endsAtDateTime, formatTime, withEndWeekday)
    : '?';
  return `${start} - ${end}`;
}
