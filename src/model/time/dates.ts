import type { DateTime } from 'luxon';

/** A date as a calendar has it, in no zone. */
export type CalendarDay = Pick<DateTime, 'year' | 'month' | 'day'>;

/** Whether both fall on the same calendar date, each read in its own zone. */
export const isSameDate = (a: CalendarDay, b: CalendarDay): boolean =>
  a.day === b.day && a.month === b.month && a.year === b.year;

/** The start and, one day apart, every further moment that is not later than the end. */
export function getDatesBetweenDates(start: DateTime, end: DateTime): DateTime[] {
  const dates = [start];
  for (let days = 1, next = start.plus({ days }); next <= end; next = start.plus({ days: ++days }))
    dates.push(next);
  return dates;
}
