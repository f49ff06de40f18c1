import type { DateTime } from 'luxon';
import { NUMBER_OF_MILLISECONDS_PER_DAY } from '../units';

/** The lengths that the editor offers. */
export enum RecurrenceLength {
  TwoWeeks = 1,
  OneMonth,
  TwoMonths,
  ThreeMonths,
  SixMonths,
  OneYear,
  Never,
}

const MONTHS: Readonly<Record<number, RecurrenceLength>> = {
  1: RecurrenceLength.OneMonth,
  2: RecurrenceLength.TwoMonths,
  3: RecurrenceLength.ThreeMonths,
  6: RecurrenceLength.SixMonths,
};

const YEARS: Readonly<Record<number, RecurrenceLength>> = {
  1: RecurrenceLength.OneYear,
  7: RecurrenceLength.Never,
};

/** The offered length that a span comes near to: a month counts 30 days here and a year 365. */
export function getRecurrenceLengthFromDates(
  start: DateTime,
  end: DateTime,
): RecurrenceLength | undefined {
  const days = (end.toMillis() - start.toMillis()) / NUMBER_OF_MILLISECONDS_PER_DAY;
  const weeks = Math.floor(days / 7);
  if (weeks === 1 || weeks === 2) return RecurrenceLength.TwoWeeks;
  return MONTHS[Math.floor(days / 30)] ?? YEARS[Math.floor(days / 365)];
}
