import { DateTime } from 'luxon';

/** A day of a calendar strip. */
export type EventDayStatus = {
  isWorking: boolean;
  /** A mark for each, as 0xRRGGBB. */
  notifLevels: number[];
};

/** By "_" and the number of the day in its year. */
export type EventDayStatusesAnswer = { dayStatuses: Record<`_${number}`, EventDayStatus> };

/** By the day's start in epoch milliseconds, in the zone of the first one. */
export type EventDayStatuses = { dayStatuses: Record<number, EventDayStatus> };

/**
 * Gives the days of the service their dates: each is the first day of that number from the period's
 * first day on, so that a week over New Year keeps its January. Without a period it is this year's.
 */
export function datedDayStatuses(
  { dayStatuses }: EventDayStatusesAnswer,
  from: DateTime = DateTime.local().startOf('year'),
): EventDayStatuses {
  const entries = Object.entries(dayStatuses ?? {}).map(([key, status]) => {
    const ordinal = Number(key.replace('_', ''));
    const year = from.year + (ordinal < from.ordinal ? 1 : 0);
    const day = DateTime.fromObject({ year, ordinal }, { zone: from.zone });
    return [day.toMillis(), status];
  });
  return { dayStatuses: Object.fromEntries(entries) as Record<number, EventDayStatus> };
}
