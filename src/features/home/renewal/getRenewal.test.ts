import { DateTime, Settings } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { getRenewal } from './getRenewal';

const timeZone = 'America/Toronto';

beforeAll(() => {
  // There it is the next day already.
  Settings.defaultZone = 'Asia/Tokyo';
});
afterAll(() => {
  Settings.defaultZone = 'system';
});

it.each([
  ['the last shift of its series', 'UNTIL=20270308T235959Z', '2027-03-09', '2027-03-15'],
  ['one of several that are still planned', 'UNTIL=20270329T235959Z', '2027-03-30', '2027-04-05'],
  ['one of a series of five', 'COUNT=5;DTSTART=20270308T200000Z', '2027-04-06', '2027-04-12'],
  ['one after the end of its rule', 'UNTIL=20270301T235959Z', '2027-03-09', '2027-03-15'],
  ['one of a series without an end', 'INTERVAL=1', '2027-03-09', '2027-03-15'],
])('renews %s for a week, at its own time', (_, end, earliest, proposed) => {
  const event = deserialize(ScheduleEvent, {
    startsAt: DateTime.fromISO('2027-03-08T20:00', { zone: timeZone }).toMillis(),
    timeZone,
    rrule: `FREQ=WEEKLY;${end}`,
  });
  const renewal = getRenewal(event);
  const read = (date: DateTime) => date.toFormat("yyyy-MM-dd'T'HH:mm");
  expect([read(renewal.earliest), read(renewal.proposed)]).toEqual([
    `${earliest}T20:00`,
    `${proposed}T20:00`,
  ]);
});
