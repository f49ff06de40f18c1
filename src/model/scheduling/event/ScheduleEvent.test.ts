/*
 * Checks what a shift derives from its raw fields: times in its zone, the day it is listed under,
 * its approval and publication states, answers, clocking, breaks and recurrence. The cases build
 * shifts from plain JSON with the helpers below, and the device's zone is set to Paris for the
 * whole run.
 */
import { DateTime, Settings } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { ScheduleEvent } from './ScheduleEvent';
import {
  ScheduleShiftOverTwoDaysDisplay,
  ShiftOverTwoDaysOption,
} from './ScheduleShiftOverTwoDaysDisplay';

/**
 * Goes through `deserialize`, so that nested objects such as `request` have their getters as well.
 */
const shift = (json: object) => deserialize(ScheduleEvent, json);

/**
 * Reads a wall-clock time in the given zone, whatever the default zone is, and returns epoch
 * milliseconds.
 */
const at = (iso: string, zone = 'America/Toronto') => DateTime.fromISO(iso, { zone }).toMillis();

const inToronto = (startsAt: string, endsAt: string) =>
  shift({ startsAt: at(startsAt), endsAt: at(endsAt), timeZone: 'America/Toronto' });

beforeAll(() => {
  // In June, Paris is six hours ahead of Toronto, so a time read in the wrong zone shows up as a
  // wrong hour.
  Settings.defaultZone = 'Europe/Paris';
});
afterAll(() => {
  // Gives luxon its usual default back, since the setting is global and would outlive these tests.
  Settings.defaultZone = 'system';
});

describe('the times of a shift', () => {
  // From 22:00 to 06:00 the clock shows 8 hours, but 7 pass when 02:00 jumps to 03:00 in March,
  // and 9 when an hour is repeated in November.
  it.each([
    ['an ordinary night', '2025-06-10T22:00', '2025-06-11T06:00', 8, true],
    ['the night that skips an hour', '2025-03-08T22:00', '2025-03-09T06:00', 7, true],
    ['the night that repeats an hour', '2025-11-01T22:00', '2025-11-02T06:00', 9, true],
    ['New Year', '2025-12-31T20:00', '2026-01-01T04:00', 8, true],
    ['an evening until midnight', '2025-06-10T16:00', '2025-06-11T00:00', 8, true],
    ['a whole day', '2025-06-10T00:00', '2025-06-10T23:59', 23 + 59 / 60, false],
  ])('%s', (_, start, end, hours, spansMultipleDays) => {
    const event = inToronto(start, end);
    expect(event.startsAtDateTime.toFormat("yyyy-MM-dd'T'HH:mm")).toBe(start);
    expect(event.endsAtDateTime.toFormat("yyyy-MM-dd'T'HH:mm")).toBe(end);
    // Compared loosely because 23 + 59 / 60 has no exact binary value.
    expect(event.duration.as('hours')).toBeCloseTo(hours);
    expect(event.spansMultipleDays).toBe(spansMultipleDays);
  });

  it('are those of its own zone, other instants those of the device', () => {
    const startsAt = at('2025-06-10T22:00');
    const event = shift({ startsAt, createdAt: startsAt, timeZone: 'America/Toronto' });
    // 22:00 in Toronto is 02:00 UTC the next day, hence 04:00 in Paris. `createdAt` holds the same
    // instant but ignores the shift's zone, and so does a start without `timeZone`.
    expect(event.startsAtDateTime.hour).toBe(22);
    expect(event.createdAtDateTime.hour).toBe(4);
    expect(shift({ startsAt }).startsAtDateTime.hour).toBe(4);
  });

  it('follow a copy that is moved', () => {
    const event = inToronto('2025-06-10T08:00', '2025-06-10T16:00');
    // Reading the start before copying matters: a date remembered on the original would be caught
    // here if it leaked into the copy.
    expect(event.startsAtDateTime.hour).toBe(8);
    const moved = Object.assign(new ScheduleEvent(), event, { startsAt: at('2025-06-10T10:00') });
    expect(moved.startsAtDateTime.hour).toBe(10);
  });
});

// Listing by the end uses the last millisecond before midnight, so the shift stays on the 10th and
// does not slip to the 11th, where none of it takes place.
it.each([
  [undefined, '10 22:00:00.000'],
  [ScheduleShiftOverTwoDaysDisplay.BOTH, '10 22:00:00.000'],
  [ScheduleShiftOverTwoDaysDisplay.START, '10 22:00:00.000'],
  [ShiftOverTwoDaysOption.INITIAL_DAY, '10 22:00:00.000'],
  [ScheduleShiftOverTwoDaysDisplay.END, '10 23:59:59.999'],
  [ShiftOverTwoDaysOption.NEXT_DAY, '10 23:59:59.999'],
])('with the option %s a shift until midnight is listed under %s', (option, expected) => {
  const event = inToronto('2025-06-10T22:00', '2025-06-11T00:00');
  expect(event.getAnchorDate(option).toFormat('dd HH:mm:ss.SSS')).toBe(expected);
});

// Each case names just the getters it is about; `toMatchObject` ignores the others.
it.each([
  ['an open shift', {}, { isOpen: true, hasAssignedMember: false }],
  ['a shift taken back', { memberId: null }, { isOpen: true, hasAssignedMember: false }],
  ['an empty id', { memberId: '' }, { isOpen: false, hasAssignedMember: false }],
  [
    'somebody else first',
    { memberId: 'b', initialRequestInfo: { memberId: 'a' } },
    { hasReplacement: true },
  ],
  [
    'the same member first',
    { memberId: 'a', initialRequestInfo: { memberId: 'a' } },
    { hasReplacement: false },
  ],
  [
    'a refused request on an approved shift',
    { approvalState: { status: 'approved' }, request: { approvalState: { status: 'refused' } } },
    { isRefused: false, isRequestRefused: true },
  ],
  [
    'a refused request alone',
    { request: { approvalState: { status: 'refused' } } },
    { isRefused: true, isRequestRefused: true },
  ],
  [
    'a published replacement request',
    { request: { type: 1 } },
    { canInviteMore: true, isPublishedInternally: true, isPublished: true },
  ],
  [
    'the same as a draft',
    { isDraft: true, request: { type: 1 } },
    { canInviteMore: false, isPublishedInternally: false, hasDraftInternalPublishRequest: true },
  ],
  ['a swap request', { request: { type: 2 } }, { canInviteMore: false, hasSwapRequest: true }],
  [
    'an undecided open shift',
    { request: { type: 3, approvalState: { status: 'needs_approval' } } },
    { canInviteMore: false, hasOpenShiftRequest: true },
  ],
  [
    'a draft on the job portal',
    { isDraft: true, marketRequest: { status: 'active' } },
    { isPublishedExternally: true, isPublished: true, hasDraftExternalPublishRequest: true },
  ],
  [
    'no break',
    { settings: { breakPeriodInM: 0 } },
    { hasUnpaidBreaks: false, hasPaidBreaks: false },
  ],
])('knows %s', (_, json, expected) => {
  // `isDraft: false` comes first so that a case can override it.
  expect(shift({ isDraft: false, ...json })).toMatchObject(expected);
});

describe('the answers to its request', () => {
  const answers = [
    { memberId: 'waits', status: 'needs_approval' },
    { memberId: 'has it', status: 'needs_approval' },
    { memberId: 'chosen', status: 'accepted' },
    { memberId: 'unsure', status: 'maybe' },
  ];
  // The assigned member is also among those who need approval, which separates having answered
  // from still waiting for the shift.
  const event = shift({ memberId: 'has it', request: { type: 1, answers } });

  it.each([
    ['waits', true],
    ['has it', false],
    ['chosen', false],
    ['stranger', false],
  ])('the member who %s is interested: %s', (memberId, expected) => {
    expect(event.getIsMemberInterested(memberId)).toBe(expected);
  });

  it('are counted', () => {
    expect(event.getAnswerCount()).toBe(4);
    // Two answers need approval and one is accepted; the "maybe" is left out. The assigned
    // member's own answer is counted too.
    expect(event.getInterestedAnswersCount()).toBe(3);
    expect(shift({ initialRequestInfo: { answers } }).getAnswerCount()).toBe(4);
    // An existing request wins even without answers, so the 4 of the initial request are not used.
    expect(shift({ request: {}, initialRequestInfo: { answers } }).getAnswerCount()).toBe(0);
    // An empty list from the service is a decision, giving 0 instead of a count of the answers.
    const decided = shift({ request: { answers, properties: { needsApprovalMemberIds: [] } } });
    expect(decided.getInterestedAnswersCount()).toBe(0);
  });
});

// The number is how long ago the shift started; a negative one puts the start in the future.
it.each([
  ['started', {}, 60_000, true],
  ['to come', {}, -60_000, false],
  ['clocked in early', { clocking: { in: { at: 1 } } }, -60_000, true],
  ['with a description', { clocking: { description: ['Late'] } }, -60_000, true],
  ['of nobody', { memberId: undefined }, 60_000, false],
  ['cancelled', { isCancelled: true }, 60_000, false],
  ['a draft', { isDraft: true }, 60_000, false],
])('a shift that is %s shows its clocking', (_, json, startedMsAgo, expected) => {
  const startsAt = Date.now() - startedMsAgo;
  // The spread comes last, so the explicit `memberId: undefined` removes the default member.
  expect(shift({ memberId: 'a', startsAt, ...json }).shouldShowClockingInfo).toBe(expected);
});

it('sums its paid breaks', () => {
  // The break without a duration adds nothing: 15 + 30 + 0 = 45.
  const paidBreaks = [{ duration: 15 }, { duration: 30 }, {}];
  expect(shift({ settings: { paidBreaks } }).getPaidBreakDuration().as('minutes')).toBe(45);
  expect(shift({}).getPaidBreakDuration().toMillis()).toBe(0);
});

it('reads its recurrence', () => {
  const rule = shift({ rrule: 'FREQ=WEEKLY;BYDAY=MO;UNTIL=20251014T000000Z' }).getRecurrenceRule();
  expect(rule?.options.until?.toISOString()).toBe('2025-10-14T00:00:00.000Z');
  expect(shift({}).getRecurrenceRule()).toBeNull();
});
