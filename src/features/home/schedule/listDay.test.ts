import { DateTime, Settings } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { ScheduleShiftOverTwoDaysDisplay } from '@/model/scheduling/event/ScheduleShiftOverTwoDaysDisplay';
import { LeaveRequestWithRelations } from '@/model/scheduling/leave/LeaveRequestWithRelations';
import { getDayBounds, listDay, listLeave } from './listDay';

const { BOTH, START, END } = ScheduleShiftOverTwoDaysDisplay;
const timeZone = 'Asia/Tokyo';
const at = (text: string) => DateTime.fromISO(text, { zone: timeZone }).toMillis();

const shift = (startsAt: string, endsAt: string | undefined, given: object = {}) =>
  deserialize(ScheduleEventWithRelations, {
    _id: startsAt,
    startsAt: at(startsAt),
    endsAt: endsAt && at(endsAt),
    timeZone,
    ...given,
  });

it.each([
  ['2027-01-31T22:00', '2027-02-01T06:00', { [BOTH]: [31, 1], [START]: [31], [END]: [1] }],
  ['2027-01-31T16:00', '2027-02-01T00:00', { [BOTH]: [31], [START]: [31], [END]: [31] }],
  ['2027-01-30T20:00', '2027-02-01T04:00', { [BOTH]: [30, 31, 1], [START]: [30], [END]: [1] }],
  ['2027-01-30T20:00', undefined, { [BOTH]: [30], [START]: [30], [END]: [30] }],
])('lists a shift from %s to %s on its days at work', (startsAt, endsAt, expected) => {
  const days = [29, 30, 31, 32, 33].map((day) =>
    DateTime.local(2027, 1, 1).plus({ days: day - 1 }),
  );
  for (const display of [BOTH, START, END]) {
    const shown = days.filter(
      (day) => listDay([shift(startsAt, endsAt)], day, display, 'ana').length,
    );
    expect([display, shown.map(({ day }) => day)]).toEqual([display, expected[display]]);
  }
});

it.each([
  ['a whole day', '2027-01-04T00:00', '2027-01-04T23:59', [4]],
  ['two days, without a time of day', '2027-01-04T00:00', '2027-01-05T00:00', [4, 5]],
  ['some days', '2027-01-04T00:00', '2027-01-06T23:59', [4, 5, 6]],
])('lists leave for %s on the days of the company', (_, from, to, days) => {
  const leave = deserialize(LeaveRequestWithRelations, {
    from: at(from),
    to: at(to),
    fromAllDay: true,
    toAllDay: true,
    timeZone,
  });
  const zone = 'America/Toronto';
  const shown = [3, 4, 5, 6, 7].filter(
    (day) => listLeave([leave], DateTime.fromObject({ year: 2027, day }, { zone })).length,
  );
  expect(shown).toEqual(days);
});

it('puts the own shifts first, then those that nobody has, each in the order of the service', () => {
  const hours = ['2027-01-04T09:00', '2027-01-04T17:00'] as const;
  const events = ['leo', null, 'ana', 'mia', undefined, 'ana'].map((memberId, index) =>
    shift(...hours, { _id: String(index), memberId }),
  );
  const rows = listDay(events, DateTime.local(2027, 1, 4), BOTH, 'ana');
  expect(rows.map(({ value }) => (typeof value === 'string' ? value : value._id))).toEqual([
    'schedule:myEvents',
    '2',
    '5',
    'schedule:availableShifts',
    '1',
    '4',
    'schedule:coworkers',
    '0',
    '3',
  ]);
});

it.each([
  ['Asia/Tokyo', [-14, 0]],
  ['America/Vancouver', [0, 3]],
  ['America/Toronto', [0, 0]],
])('asks for the whole day at the company and here, in %s', (here, expected) => {
  Settings.defaultZone = here;
  const day = DateTime.fromISO('2027-01-04', { zone: 'America/Toronto' });
  const { from, to } = getDayBounds(day);
  Settings.defaultZone = 'system';
  expect([from, to].map((bound) => bound.diff(day).as('hours'))).toEqual(expected);
});
