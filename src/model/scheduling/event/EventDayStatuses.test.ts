/*
 * Checks that day numbers become the right dates over a year's end, a leap year and clock changes.
 * `datesOf` wraps the numbers in the service's form, runs the function and prints the resulting
 * keys as local times.
 */
import { DateTime } from 'luxon';
import { datedDayStatuses } from './EventDayStatuses';

const zone = 'America/Toronto';
const status = { isWorking: true, notifLevels: [] };

const datesOf = (ordinals: number[], from?: string) =>
  Object.keys(
    datedDayStatuses(
      { dayStatuses: Object.fromEntries(ordinals.map((day) => [`_${day}`, status])) },
      from ? DateTime.fromISO(from, { zone }) : undefined,
    ).dayStatuses,
  ).map((ms) =>
    DateTime.fromMillis(Number(ms), { zone: from && zone }).toFormat('yyyy-MM-dd HH:mm'),
  );

it.each([
  ['a week', '2025-02-01T09:30', [32, 33], ['2025-02-01 00:00', '2025-02-02 00:00']],
  [
    'New Year',
    '2025-12-29',
    [363, 365, 1, 4],
    ['2025-12-29', '2025-12-31', '2026-01-01', '2026-01-04'],
  ],
  ['the end of a leap year', '2024-12-30', [366, 1], ['2024-12-31 00:00', '2025-01-01 00:00']],
  [
    'the days of clock changes',
    '2025-01-01',
    [68, 69, 306, 307],
    ['2025-03-09', '2025-03-10', '2025-11-02', '2025-11-03'],
  ],
])('dates the days of %s', (_, from, ordinals, expected) => {
  // Sorted as text, which for this format is also the order in time.
  const dates = datesOf(ordinals, from).sort();
  // Pads ten-character dates to "2025-12-29 00:00"; those already sixteen long stay as they are.
  expect(dates).toEqual(expected.map((date) => date.padEnd(16, ' 00:00')));
});

it('takes this year without a period', () => {
  expect(datesOf([32])).toEqual([`${DateTime.local().year}-02-01 00:00`]);
});
