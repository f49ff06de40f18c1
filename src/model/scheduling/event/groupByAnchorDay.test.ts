import { DateTime } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { groupByAnchorDay } from './groupByAnchorDay';
import { ScheduleEvent } from './ScheduleEvent';
import { ScheduleShiftOverTwoDaysDisplay } from './ScheduleShiftOverTwoDaysDisplay';

const { BOTH, START, END } = ScheduleShiftOverTwoDaysDisplay;

const shift = (_id: string, timeZone: string, startsAt: string, endsAt: string) =>
  deserialize(ScheduleEvent, {
    _id,
    timeZone,
    startsAt: DateTime.fromISO(startsAt, { zone: timeZone }).toMillis(),
    endsAt: DateTime.fromISO(endsAt, { zone: timeZone }).toMillis(),
  });

// Most of these days are others in the zone of the tests.
const events = [
  shift('late', 'Asia/Tokyo', '2027-01-02T08:00', '2027-01-02T16:00'),
  shift('night', 'Asia/Tokyo', '2027-01-01T22:00', '2027-01-02T06:00'),
  shift('to midnight', 'Pacific/Honolulu', '2027-01-01T16:00', '2027-01-02T00:00'),
];

it.each([
  [BOTH, { 1: ['night', 'to midnight'], 2: ['late'] }],
  [START, { 1: ['night', 'to midnight'], 2: ['late'] }],
  [END, { 1: ['to midnight'], 2: ['late', 'night'] }],
])('lists shifts on the days of their own zone (%s)', (display, expected) => {
  const days = groupByAnchorDay(events, display);
  expect(days.map(({ day }) => day.toISODate())).toEqual(['2027-01-01', '2027-01-02']);
  expect(
    Object.fromEntries(days.map(({ day, events: of }) => [day.day, of.map(({ _id }) => _id)])),
  ).toEqual(expected);
});
