import type { DateTime } from 'luxon';
import type { Group } from '@/model/organisation/Group';

/** The first day of a date's week, as the company counts. */
export const startOfWeek = (date: DateTime, group: Group | undefined): DateTime =>
  group ? group.startOfWeekFromDateTime(date) : date.startOf('week');

/** A week over two months is named after that of its last day: so the first of a month never stands under the month before. */
export const monthOfWeek = (week: DateTime): DateTime => week.plus({ days: 6 });

/** Each from its start, which is not midnight where the clock changes at that hour. */
export const daysOfWeek = (week: DateTime): DateTime[] =>
  [0, 1, 2, 3, 4, 5, 6].map((days) => week.plus({ days }).startOf('day'));
