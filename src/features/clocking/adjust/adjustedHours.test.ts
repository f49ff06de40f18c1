import { DateTime } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { EventClockingWithPremiums } from '@/model/scheduling/clocking/EventClocking';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { arriveAt, currentCorrection, leaveAt, readPreview } from './adjustedHours';

const timeZone = 'America/Toronto';
const at = (text: string) => DateTime.fromISO(text, { zone: timeZone });
const ms = (text: string) => at(text).toMillis();
const settings = { breakPeriodInM: 30, extraPaidTimeInM: 10 };
const lengths = { breakTime: 0, paidBreakTime: 0, extraPaidTime: 0 };

const shift = (clocking?: object) =>
  deserialize(ScheduleEvent, {
    startsAt: ms('2025-06-10T08:00'),
    endsAt: ms('2025-06-10T16:00'),
    timeZone,
    settings,
    clocking,
    premiums: [],
  });

it.each([
  ['23:00', '2025-06-10T23:00', 30, '2025-06-11T00:30'],
  ['00:15', '2025-06-10T00:15', 23 * 60 + 50, '2025-06-09T23:50'],
  ['08:00', '2025-06-10T08:00', 7 * 60, '2025-06-10T07:00'],
  ['04:00, the morning after the clocks changed', '2025-03-09T04:00', 90, '2025-03-09T01:30'],
])('puts an arrival on the day nearest to the planned %s', (_, planned, minutes, expected) => {
  const hours = { inAt: at(planned), ...lengths };
  expect(arriveAt(hours, minutes, at(planned)).inAt.toISO()).toBe(at(expected).toISO());
});

it('keeps the worked length when the arrival passes the departure', () => {
  const hours = { inAt: at('2025-06-10T08:00'), outAt: at('2025-06-10T10:00'), ...lengths };
  const { outAt } = arriveAt(hours, 11 * 60, at('2025-06-10T08:00'));
  expect(outAt?.toISO()).toBe(at('2025-06-10T13:00').toISO());
  expect(leaveAt(hours, 6 * 60).outAt.toISO()).toBe(at('2025-06-11T06:00').toISO());
});

const punched = { in: { at: ms('2025-06-10T08:02') }, breakDurationInM: 20 };

it.each([
  [
    'the plan where nobody has punched',
    undefined,
    { endsAt: ms('2025-06-10T16:00'), breakPeriodInM: 30, extraPaidTimeInM: 10 },
  ],
  [
    'no end for who is still at work, and the preparation that is planned',
    punched,
    { startsAt: punched.in.at, endsAt: undefined, breakPeriodInM: 20, extraPaidTimeInM: 10 },
  ],
  [
    'the punches, with the amounts that they pay',
    { ...punched, out: { at: ms('2025-06-10T16:31') } },
    { endsAt: ms('2025-06-10T16:31'), extraPaidTimeInM: 0, premiums: [] },
  ],
])('starts from %s', (_, clocking, expected) => {
  expect(currentCorrection(shift(clocking))).toMatchObject(expected);
});

it('clocks nobody out who is still at work, unless the plan is applied', () => {
  const preview = deserialize(EventClockingWithPremiums, {
    ...punched,
    out: { at: ms('2025-06-10T16:00') },
    // As the form of a shift plans them.
    paidBreaks: [{ duration: 15, isPaying: false }],
  });
  expect(readPreview(shift(punched), preview, false)).toMatchObject({
    outAt: undefined,
    breakTime: 20,
    paidBreakTime: 0,
  });
  const plan = readPreview(shift(punched), preview, true);
  expect(plan).toMatchObject({ breakTime: 30, paidBreakTime: 15, extraPaidTime: 10 });
  expect(plan.outAt?.toISO()).toBe(at('2025-06-10T16:00').toISO());
});
