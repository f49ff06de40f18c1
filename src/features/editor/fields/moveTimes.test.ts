/*
 * Checks how start, end and day of a shift move by the clock, across midnight and across the
 * change to summer time.
 */
import { DateTime } from 'luxon';
import { moveEnd, moveStart, moveToDay } from './moveTimes';

const at = (text: string) => DateTime.fromISO(`2025-${text}`, { zone: 'America/Toronto' });
const shift = (text: string) => {
  const [startsAt = '', endsAt = ''] = text.split(' to ');
  return { startsAt: at(startsAt), endsAt: at(endsAt) };
};
/**
 * Times are given in minutes of the day, so 22 * hour stands for 22:00.
 */
const hour = 60;

// An end that would not come after the start falls on the next day, and the same time on both
// sides makes a full day.
it.each([
  [
    'night begins',
    '06-02T09:00 to 06-02T06:00',
    moveStart,
    22 * hour,
    '06-02T22:00 to 06-03T06:00',
  ],
  ['later start', '06-02T09:00 to 06-02T17:00', moveStart, 18 * hour, '06-02T18:00 to 06-03T17:00'],
  [
    'end after midnight',
    '06-02T22:00 to 06-02T23:00',
    moveEnd,
    6 * hour,
    '06-02T22:00 to 06-03T06:00',
  ],
  [
    'end at the start',
    '06-02T09:00 to 06-02T17:00',
    moveEnd,
    9 * hour,
    '06-02T09:00 to 06-03T09:00',
  ],
  // Clocks go from 2:00 to 3:00 that night.
  ['short night', '03-08T22:00 to 03-09T06:00', moveEnd, 7 * hour, '03-08T22:00 to 03-09T07:00'],
])('%s', (_, before, move, minutes, after) => {
  expect(move(shift(before), minutes)).toEqual(shift(after));
});

it.each([
  ['06-02T22:00 to 06-03T06:00', '06-30', '06-30T22:00 to 07-01T06:00'],
  ['03-01T08:00 to 03-01T16:00', '03-09', '03-09T08:00 to 03-09T16:00'],
])('%s moves to %s', (before, day, after) => {
  // Noon in Tokyo is still the evening before in Toronto, so the day must be taken as picked,
  // without converting it to the zone of the shift.
  const picked = DateTime.fromISO(`2025-${day}T12:00`, { zone: 'Asia/Tokyo' });
  expect(moveToDay(shift(before), picked)).toEqual(shift(after));
});
