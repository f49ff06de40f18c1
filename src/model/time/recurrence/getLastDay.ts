import { DateTime } from 'luxon';
import type { RRule } from 'rrule';

/** The date on which a series ends. The editor writes it as the end of a day in UTC. */
export function readLastDay(until: number): DateTime {
  const inUtc = DateTime.fromMillis(until, { zone: 'utc' });
  return inUtc.toFormat('HHmmss') === '235959' ? inUtc : inUtc.toLocal();
}

/** The moment until which a series goes on, also one that ends after a number of times. */
export function getEndOfSeries(rule: RRule): number | undefined {
  const { until, count } = rule.options;
  if (until) return until.getTime();
  // The last day follows from the first.
  const last = count && rule.origOptions.dtstart ? rule.all().at(-1) : undefined;
  return last && DateTime.fromJSDate(last, { zone: 'utc' }).endOf('day').toMillis();
}

/** The date until which a rule goes on, if it has one. */
export const getLastDay = ({ options: { until } }: RRule): DateTime | undefined =>
  until ? readLastDay(until.getTime()) : undefined;
