/*
 * Checks getPeriod against a fixed moment in a fixed zone, so that the outcome does not hang on
 * the machine's clock. Each row gives a choice and the two ends expected of it, compared as month,
 * day and minute.
 */
import { DateTime } from 'luxon';
import { DaysFilterOptions } from '@/session/company/Workspace';
import { getPeriod } from './getPeriod';

const at = (text: string) => DateTime.fromISO(text, { zone: 'America/Toronto' });
// A week later the clocks have changed.
const now = at('2027-03-09T10:15');
/**
 * Their hours appear in no result: chosen days are widened to 00:00 and 23:59.
 */
const days = { customFromDate: at('2027-03-03T12:00'), customToDate: at('2027-03-05T08:00') };
const { WEEK, MONTH, CUSTOM } = DaysFilterOptions;

// MONTH is 30 days, so 9 March looks back to 7 February; forgotten days reach a calendar month
// ahead, to 9 April.
it.each([
  ['a week ahead', false, { timeRange: WEEK, ...days }, '03-09T10:15', '03-16T23:59'],
  ['a month back', true, { timeRange: MONTH, ...days }, '02-07T00:00', '03-09T10:15'],
  [
    'further ahead',
    false,
    { timeRange: WEEK, farDay: at('2027-04-16') },
    '03-09T10:15',
    '04-16T23:59',
  ],
  [
    'further back',
    true,
    { timeRange: WEEK, farDay: at('2027-02-02T09:00') },
    '02-02T00:00',
    '03-09T10:15',
  ],
  ['chosen days', true, { timeRange: CUSTOM, ...days }, '03-03T00:00', '03-05T23:59'],
  ['days that are forgotten, ahead', false, { timeRange: CUSTOM }, '03-09T00:00', '04-09T23:59'],
  ['days that are forgotten, back', true, { timeRange: CUSTOM }, '02-07T00:00', '03-09T10:15'],
])('looks at %s', (_, isPast, choice, from, to) => {
  const { fromDate, toDate } = getPeriod(now, isPast, choice);
  expect([fromDate, toDate].map((date) => date.toFormat("MM-dd'T'HH:mm"))).toEqual([from, to]);
});
