import { DateTime, Settings } from 'luxon';
import { daysOfWeek, monthOfWeek, startOfWeek } from './weeks';

afterEach(() => {
  Settings.defaultZone = 'system';
});

it('leaves out no day of a year, also where a day begins at one', () => {
  Settings.defaultZone = 'America/Santiago';
  const first = DateTime.local(2026, 1, 5);
  const found: number[] = [];
  for (
    let week: DateTime = first;
    found.length < 371;
    week = startOfWeek(week.plus({ weeks: 1 }), undefined)
  )
    found.push(...daysOfWeek(week).map((day) => day.toMillis()));
  expect(found).toEqual(found.map((_, days) => first.plus({ days }).startOf('day').toMillis()));
});

it.each([
  ['2026-12-28', 'January 2027'],
  ['2026-12-27', 'January 2027'],
  ['2026-12-20', 'December 2026'],
  ['2027-01-04', 'January 2027'],
])('names the week from %s after %s', (start, month) => {
  expect(monthOfWeek(DateTime.fromISO(start)).toFormat('LLLL yyyy')).toBe(month);
});
