import type { DateTime } from 'luxon';

/** One day, or with an end all days from the first to the last; without a start it lets everything through. */
export type DateFilterValue = { startDate?: DateTime; endDate?: DateTime };

export enum DateFilterMode {
  SINGLE = 'single',
  RANGE = 'range',
  /** No date is chosen. */
  ALL = 'all',
}

export const modeOf = ({ startDate, endDate }: DateFilterValue): DateFilterMode => {
  if (!startDate) return DateFilterMode.ALL;
  return endDate ? DateFilterMode.RANGE : DateFilterMode.SINGLE;
};

/** An end that a new start has overtaken is forgotten. */
export const startOn = (day: DateTime, { endDate }: DateFilterValue): DateFilterValue =>
  endDate && endDate >= day ? { startDate: day, endDate } : { startDate: day };

/** A start that comes after a new end is forgotten. */
export const endOn = (day: DateTime, { startDate }: DateFilterValue): DateFilterValue =>
  startDate && startDate <= day ? { startDate, endDate: day } : { endDate: day };

/** The time that a filter leaves, from the first to the last millisecond of its days. */
export const toPeriod = ({ startDate, endDate = startDate }: DateFilterValue) => ({
  fromDate: startDate?.startOf('day').toMillis(),
  toDate: endDate?.endOf('day').toMillis(),
});
