/*
 * Checks what is derived from a clocking: its state, its break lengths, absence, and the details
 * of single punches. Times are written as minutes before a fixed `NOW`, and `pause` builds breaks
 * from them, leaving `out` empty for one that still runs. Small stamps such as 5 or 6 serve where
 * it matters only whether a punch exists.
 */
import { deserialize } from '@/http/deserialize';
import { EventClocking } from './EventClocking';
import { EventPremium } from './EventPremium';
import { ClockingResponseEntry, GetClockingResponse } from './GetClockingResponse';

const MINUTE = 60_000;
const NOW = Date.parse('2025-06-10T12:00:00Z');

const clocking = (json: object) => deserialize(EventClocking, json);
/** From and to in minutes before now. */
const pause = (from: number, to?: number, isPaying = false) => ({
  in: { at: NOW - from * MINUTE },
  out: to === undefined ? {} : { at: NOW - to * MINUTE },
  isPaying,
});

// Running breaks and absence are measured against the device's clock, so it has to stand still at
// `NOW` for exact minutes.
beforeAll(() => {
  jest.useFakeTimers({ now: NOW });
});
afterAll(() => {
  jest.useRealTimers();
});

// A time of 0 is where the checks part: `hasInAt` tests for null and accepts it, `isWorking` tests
// for a truthy value and does not. An `at` of null is no punch.
it.each([
  ['nothing yet', {}, { hasClocking: false, isWorking: false, isCompleted: false }],
  ['places without a punch', { in: {}, out: { at: null } }, { hasClocking: false }],
  ['a start', { in: { at: 5 }, out: {} }, { isWorking: true, isCompleted: false }],
  ['a start at 0', { in: { at: 0 } }, { hasInAt: true, isWorking: false }],
  ['both', { in: { at: 5 }, out: { at: 6 } }, { isWorking: false, isCompleted: true }],
  [
    'a running break',
    { breaks: [{ in: { at: 5 }, out: {} }] },
    { isInBreak: true, hasBreak: true },
  ],
  ['no break', { breaks: [] }, { isInBreak: false, hasBreak: false }],
])('reads a clocking with %s', (_, json, expected) => {
  expect(clocking(json)).toMatchObject(expected);
});

// With no break running, the service's 20 is taken although the break lasted 30 minutes. Once one
// runs, that figure is ignored: 15 + 10.49 = 25.49 gives 25, and 15 + 10.5 = 25.5 gives 26.
// Rounding the sum once, not each break, is what these rows rely on.
it.each([
  ['the figure of the service when no break runs', [pause(60, 30)], 20, 20],
  ['nothing without a figure', [pause(60, 30)], undefined, 0],
  ['every unpaid break while one runs', [pause(60, 45), pause(10.49)], 20, 25],
  ['halves upward', [pause(60, 45), pause(10.5)], 20, 26],
  ['no paid break', [pause(60, 45, true), pause(10)], 20, 10],
  ['a break that ends at 0 as running', [{ ...pause(10), out: { at: 0 } }], 20, 10],
])('counts as unpaid break %s', (_, breaks, breakDurationInM, expected) => {
  expect(clocking({ breaks, breakDurationInM }).getBreakDurationInM()).toBe(expected);
});

it('tells planned paid breaks from taken ones', () => {
  // Planned: 15 minutes are paid, 15 + 30 = 45 in all. Taken: the first break gives 100 − 90 = 10;
  // the second is unpaid, and the third has no end and so no duration yet.
  const record = clocking({
    paidBreaks: [
      { duration: 15, isPaying: true },
      { duration: 30, isPaying: false },
    ],
    breaks: [pause(100, 90, true), pause(80, 60), pause(5, undefined, true)],
  });
  expect(record.getPaidBreakDuration().as('minutes')).toBe(15);
  expect(record.getExpectedPaidBreakDurationInM()).toBe(45);
  expect(record.getRealPaidBreakDurationInM()).toBe(10);
  expect(record.takenPaidBreakDuration.as('minutes')).toBe(10);
});

it('tells a break as long as the times beside it, which have no seconds', () => {
  // From 12:00:50 to 12:30:10 is 29 minutes and 20 seconds. Dropping the seconds on both sides
  // first leaves 12:00 to 12:30, hence 30.
  const taken = { in: { at: NOW + 50_000 }, out: { at: NOW + 30 * MINUTE + 10_000 } };
  const { breaks } = deserialize(GetClockingResponse, { breaks: { breaksTaken: [taken] } });
  expect(breaks.breaksTaken[0]?.duration?.as('minutes')).toBe(30);
});

it.each([
  ['a shift that began without a punch', {}, 1, true],
  ['a shift to come', {}, -1, false],
  ['a shift with a punch', { in: { at: NOW } }, 1, false],
])('%s counts as absence: %s', (_, json, startedMinutesAgo, expected) => {
  // Minus one puts the start a minute after now.
  expect(clocking(json).getIsAbsent(NOW - startedMinutesAgo * MINUTE)).toBe(expected);
});

// The kind of calculation decides, except that `adHoc` opens even a multiplier to change.
it.each([
  [{ calculationType: 'AMOUNT' }, true],
  [{ calculationType: 'HOURS' }, true],
  [{ calculationType: 'HOURLY_BONUS' }, false],
  [{ calculationType: 'HOURLY_MULTIPLIER', adHoc: true }, true],
])('the premium %j can be changed: %s', (json, expected) => {
  expect(deserialize(EventPremium, json).canBeUpdated).toBe(expected);
});

describe('the details of a clocking', () => {
  // The rows vary this one entry: a picture, coordinates, a missing zone check or a missing time
  // each end the doubt. Latitude and longitude 0 are a real place, so they must not be taken for
  // absent.
  const unlocated = { at: 5, inZone: false };
  it.each([
    ['without anything that tells where', unlocated, true],
    ['with a picture', { ...unlocated, pictureURL: 'a.png' }, false],
    ['on the equator', { ...unlocated, latitude: 0, longitude: 0 }, false],
    ['that nobody checked', { at: 5 }, false],
    ['that has not happened', { inZone: false }, false],
  ])('a punch %s has an unknown position: %s', (_, entry, expected) => {
    const { workedHours } = deserialize(GetClockingResponse, { workedHours: { out: entry } });
    expect(workedHours.unknownClockOutPosition()).toBe(expected);
    // The answer holds no punch for the start, and what did not happen has no unknown position.
    expect(workedHours.unknownClockInPosition()).toBe(false);
  });

  it('rounds distances and writes colours', () => {
    // 255 is FF in hexadecimal and is padded to six digits; a missing zone colour comes out as
    // black.
    expect(deserialize(ClockingResponseEntry, { distance: 1499.5, color: 255 })).toMatchObject({
      roundedDistance: 1500,
      distanceInKilometers: 1.5,
      hexColor: '#0000FF',
      hexZoneColor: '#000000',
    });
  });
});
