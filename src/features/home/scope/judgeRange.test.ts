/*
 * Checks judgeRange at its limits: hours do not count, 1 January to 1 April 2027 is exactly the 90
 * days allowed, and a range without its end is incomplete.
 */
import { DateTime } from 'luxon';
import { judgeRange } from './judgeRange';

const at = (text: string) => DateTime.fromISO(text, { zone: 'America/Toronto' });

// The clock is put forward on 14 March.
it.each([
  ['2027-03-05T18:00', '2027-03-05T08:00', 'acceptable'],
  ['2027-03-05T08:00', '2027-03-04T18:00', 'inverted'],
  ['2027-01-01T09:00', '2027-04-01T23:00', 'acceptable'],
  ['2027-01-01T23:00', '2027-04-02T00:00', 'tooLong'],
])('from %s to %s is %s', (from, to, expected) => {
  expect(judgeRange({ from: at(from), to: at(to) })).toBe(expected);
  expect(judgeRange({ from: at(from) })).toBe('incomplete');
});
