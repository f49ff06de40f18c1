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

/** "22:00 - Tue 6:00", as clocks show it where the shift is. */
export function formatEventHours(
  { startsAtDateTime, endsAtDateTime, hideEndsAt }: ScheduleEvent,
  formatTime: FormatTime,
  withStartWeekday?: boolean,
  withEndWeekday?: boolean,
): string {
  const start = formatEventTime(startsAtDateTime, formatTime, withStartWeekday);
  // The service may not know the end yet.
  const isHidden = hideEndsAt || !endsAtDateTime.isValid;
  return `${start} - ${isHidden ? '?' : formatEventTime(endsAtDateTime, formatTime, withEndWeekday)}`;
}
