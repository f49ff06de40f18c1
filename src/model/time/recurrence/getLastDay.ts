import { DateTime } from 'luxon';
import type { RRule } from 'rrule';

/** The date on which a series ends. The editor writes it as the end of a day in UTC. */
export function readLastDay(until: number): DateTime {
  const inUtc = DateTime.fromMillis(until, { zone: 'utc' });
  return inUtc.toFormat('HHmmss') === '235959' ? inUtc : inUtc.toLocal();
}

/** The date until which a rule goes on, if it has one. */
export const getLastDay = ({ options: { until } }: RRule): DateTime | undefined =>
  until ? readLastDay(until.getTime()) : undefined;
