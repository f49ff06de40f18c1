import { DateTime } from 'luxon';
import { DaysFilterOptions } from '@/session/company/Workspace';
import { getPeriod } from './getPeriod';

const at = (text: string) => DateTime.fromISO(text, { zone: 'America/Toronto' });
// A week later the clocks have changed.
const now = at('2027-03-09T10:15');
const custom = { customFromDate: at('2027-03-03T12:00'), customToDate: at('2027-03-05T08:00') };

it.each([
  ['a week ahead', DaysFilterOptions.WEEK, false, true, '03-09T10:15', '03-16T23:59'],
  ['a month back', DaysFilterOptions.MONTH, true, true, '02-07T00:00', '03-09T10:15'],
  ['chosen days', DaysFilterOptions.CUSTOM, true, true, '03-03T00:00', '03-05T23:59'],
  [
    'chosen days that are forgotten',
    DaysFilterOptions.CUSTOM,
    true,
    false,
    '02-07T00:00',
    '03-09T10:15',
  ],
])('looks at %s', (_, timeRange, isPast, isCustomChosen, from, to) => {
  const { fromDate, toDate } = getPeriod(now, isPast, { timeRange, isCustomChosen, ...custom });
  expect([fromDate, toDate].map((date) => date.toFormat("MM-dd'T'HH:mm"))).toEqual([from, to]);
});
