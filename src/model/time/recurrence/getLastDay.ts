import { DateTime } from 'luxon';
import type { RRule } from 'rrule';

/** The date until which a rule goes on, if it has one. The editor writes it as the end of a day in UTC. */
export function getLastDay({ options: { until } }: RRule): DateTime | undefined {
  if (!until) return undefined;
  const inUtc = DateTime.fromJSDate(until, { zone: 'utc' });
  return inUtc.toFormat('HHmmss') === '235959' ? inUtc : inUtc.toLocal();
}
