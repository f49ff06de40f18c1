import type { DateTime } from 'luxon';
import { NUMBER_OF_DAYS_PER_WEEK as WEEK } from '@/model/time/units';

/** The days of a month in rows, each day below its weekday; the places of other months' days stay free. */
export function weeksOfMonth(month: DateTime, firstIsoWeekday: number): (DateTime | undefined)[][] {
  const first = month.startOf('month');
  const before = (first.weekday - firstIsoWeekday + WEEK) % WEEK;
  const length = first.daysInMonth ?? 0;
  return Array.from({ length: Math.ceil((before + length) / WEEK) }, (_, week) =>
    Array.from({ length: WEEK }, (_, weekday) => {
      const day = week * WEEK + weekday - before + 1;
      return day > 0 && day <= length ? first.set({ day }) : undefined;
    }),
  );
}
