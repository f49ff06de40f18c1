import type { DateTime } from 'luxon';
import { NUMBER_OF_DAYS_PER_WEEK as WEEK } from '@/model/time/units';

/** The days of a month in rows, each day below its weekday; the places of other months' days stay free. */
export function weeksOfMonth(month: DateTime, firstIsoWeekday: number): (DateTime | undefined)[][] {
  const first = month.startOf('month');
  const before = (first.weekday - firstIsoWeekday + WEEK) % WEEK;
  const count = Math.ceil((before + (first.daysInMonth ?? 0)) / WEEK);
  return Array.from({ length: count }, (_, week) =>
    Array.from({ length: WEEK }, (_, weekday) => {
      const day = first.plus({ days: week * WEEK + weekday - before });
      return day.month === first.month ? day : undefined;
    }),
  );
}
