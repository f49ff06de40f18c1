import { DateTime } from 'luxon';
import { startI18n } from '@/i18n/i18n';
import { describeFrames } from './describeFrames';
import { useAvailabilityTimeFrameData } from './useAvailabilityTimeFrameData';
import { weeksOfMonth } from './weeksOfMonth';

beforeAll(() => startI18n('en'));

const MONDAY = 1;
const SUNDAY = 7;

it.each([
  // The month begins with the company's week; the last row is short.
  ['2024-04', MONDAY, 0, [7, 7, 7, 7, 2]],
  ['2025-06', MONDAY, 6, [1, 7, 7, 7, 7, 1]],
  ['2025-06', SUNDAY, 0, [7, 7, 7, 7, 2]],
  ['2026-02', SUNDAY, 0, [7, 7, 7, 7]],
])('%s, with weeks from ISO day %i, leaves %i places free first', (month, start, free, days) => {
  const weeks = weeksOfMonth(DateTime.fromISO(month), start);
  expect(weeks[0]?.findIndex(Boolean)).toBe(free);
  expect(weeks.map((week) => week.filter(Boolean).length)).toEqual(days);
});

it.each([
  [0, 480, 0, 34],
  [480, 1020, 34, 38],
  [1430, 1440, 100, 1],
])('the minutes from %i to %i lie at %i % and take %i %', (start, end, left, size) => {
  expect(useAvailabilityTimeFrameData({ start, end }).position).toEqual({ left, size });
});

const frame = (start: number, end: number, available = true) => ({ start, end, available });

it.each([
  [[], ''],
  [[frame(0, 1440, false)], 'Not available'],
  [[frame(0, 1440)], 'Available'],
  [[frame(0, 8, false), frame(8, 12), frame(12, 17), frame(19, 20)], 'Available 8 - 17, 19 - 20'],
  // Later frames lie over earlier ones.
  [[frame(0, 1440), frame(9, 12, false)], 'Available 0 - 9, 12 - 1440'],
  [[frame(0, 1440, false), frame(8, 17)], 'Available 8 - 17'],
])('%j reads "%s"', (frames, expected) => {
  expect(describeFrames(frames, String)).toBe(expected);
});
