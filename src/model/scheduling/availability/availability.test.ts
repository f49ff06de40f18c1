import { DateTime } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { DateAvailability, DateAvailabilityTypes } from './DateAvailability';
import { WeekDayAvailability } from './WeekDayAvailability';

const timeZone = 'America/Toronto';
const at = (text: string, zone = timeZone) => DateTime.fromISO(text, { zone }).toMillis();
const { LEAVE_REQUEST } = DateAvailabilityTypes;

it.each([
  ['2025-03-03T00:00', '2025-03-06T00:00', undefined, true],
  ['2025-03-03T00:00', '2025-03-05T23:59:59.999', undefined, false],
  ['2025-03-03T00:00', '2025-03-05T23:59:59.999', LEAVE_REQUEST, true],
  ['2025-03-03T00:00', '2025-03-06T00:00', LEAVE_REQUEST, false],
  ['2025-03-03T08:00', '2025-03-04T00:00', undefined, false],
  // The days on which the clocks change have 23 and 25 hours.
  ['2025-03-09T00:00', '2025-03-10T00:00', undefined, true],
  ['2025-11-02T00:00', '2025-11-03T00:00', undefined, true],
  ['2025-11-02T00:00', '2025-11-02T23:00', undefined, false],
  ['2025-12-31T00:00', '2026-01-01T00:00', undefined, true],
])('from %s to %s (%s) takes whole days: %s', (from, to, type, expected) => {
  const json = { fromDate: at(from), toDate: at(to), type, timeZone };
  expect(deserialize(DateAvailability, json).isAllDay).toBe(expected);
});

it('tells a wish for no hours from no wish', () => {
  const json = { preferredMaxHoursPerWeek: 0, preferredMinHoursPerWeek: null };
  const availability = deserialize(WeekDayAvailability, json);
  expect(availability.preferredMaxHoursPerWeekDuration?.toMillis()).toBe(0);
  expect(availability.preferredMinHoursPerWeekDuration).toBeUndefined();
});

it('finds the frame of a day that is free from midnight to midnight', () => {
  const day = (timeFrames: object[]) =>
    deserialize(WeekDayAvailability, { weeks: [{ days: [{ day: 0, isOn: true, timeFrames }] }] })
      .weeks[0]?.days[0];
  const allDay = { startInMin: 0, endInMin: 1440, preferred: true };
  expect(day([allDay])?.allDayTimeFrame?.preferred).toBe(true);
  expect(day([{ startInMin: 0, endInMin: 1439 }])?.allDayTimeFrame).toBeUndefined();
});
