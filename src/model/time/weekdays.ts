import { DateTime, type StringUnitLength } from 'luxon';
import { remember } from '../remember';

/*
 * Three ways of counting meet here: Sunday first from 0 (the service), ISO from Monday 1 to Sunday 7
 * (the date library), and Monday first from 0 (lists of names, recurrence rules).
 */

/** Sunday-first day -> ISO day */
export const ISO_WEEK_DAY_MAP: Readonly<Record<number, number>> = {
  0: 7,
  1: 1,
  2: 2,
  3: 3,
  4: 4,
  5: 5,
  6: 6,
};

/** ISO day -> Sunday-first day */
export const API_WEEK_DAY_MAP: Readonly<Record<number, number>> = {
  7: 0,
  1: 1,
  2: 2,
  3: 3,
  4: 4,
  5: 5,
  6: 6,
};

export const SUNDAY_FIRST_WEEK_DAYS_LIST: readonly number[] = [0, 1, 2, 3, 4, 5, 6];

export const toSundayFirstWeekday = (isoDay: number): number => (isoDay === 7 ? 0 : isoDay);

export const toMondayFirstDay = (sundayFirstDay: number): number =>
  sundayFirstDay === 0 ? 6 : sundayFirstDay - 1;

// A name that stands alone has to be all that is written: in a pattern ("LLLL"), and in the date
// library's own lists, iPhones give "null" for it in French and Spanish.
const weekDayNames = remember((style: StringUnitLength, locale: string) =>
  // The first of January 2024 was a Monday.
  [1, 2, 3, 4, 5, 6, 7].map((day) =>
    DateTime.utc(2024, 1, day).toLocaleString({ weekday: style }, { locale }),
  ),
);

/** The seven names, Sunday first unless an order of Monday-first days is given. */
export function getWeekDayNames(
  style: StringUnitLength,
  locale: string,
  order: readonly number[] = [6, 0, 1, 2, 3, 4, 5],
): string[] {
  const names = weekDayNames(style, locale);
  return order.map((day) => names[day] ?? '');
}

export const formatWeekDayName = (
  style: StringUnitLength,
  locale: string,
  mondayFirstDay: number,
): string => weekDayNames(style, locale)[mondayFirstDay] ?? '';
