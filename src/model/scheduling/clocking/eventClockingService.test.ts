import { DateTime } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { ScheduleEvent } from '../event/ScheduleEvent';
import { eventClockingService } from './eventClockingService';
import { EventsToClockTimer, EventsToClockTimerStatus } from './EventsToClockTimer';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const NOW = Date.parse('2025-06-10T12:00:00Z');

const texts = {
  absent: 'Late',
  inPaidBreak: 'In paid break',
  inUnpaidBreak: 'In unpaid break',
  overtime: 'In excess',
  pending: 'Begins in',
  startsIn: 'Starts in',
  timePaid: 'Time worked:',
  working: 'Working',
};
const colors = { good: 'good', high: 'high', medium: 'medium', primary: 'primary' };

/** Minutes count from now. */
function statusOf(
  status: EventsToClockTimerStatus,
  { startedAgo, ...timer }: { startedAgo?: number; [field: string]: unknown } = {},
  {
    startsIn = -60,
    endsIn = 60,
    ...shift
  }: Record<string, unknown> & { startsIn?: number; endsIn?: number } = {},
) {
  const result = eventClockingService.clockingTimerStatusFactory(
    texts,
    colors,
    deserialize(EventsToClockTimer, {
      status,
      startedAt: startedAgo === undefined ? undefined : NOW - startedAgo * MINUTE,
      ...timer,
    }),
    deserialize(ScheduleEvent, {
      startsAt: NOW + startsIn * MINUTE,
      endsAt: NOW + endsIn * MINUTE,
      ...shift,
    }),
    DateTime.fromMillis(NOW),
  );
  return result && { ...result, duration: result.duration?.toFormat('hh:mm:ss') };
}

const { WORKING, IN_PAID_BREAK, IN_UNPAID_BREAK, NON_WORKING, PENDING, ABSENT } =
  EventsToClockTimerStatus;

const twoPaidBreaks = {
  clocking: {
    // The form of a shift does not say that its paid breaks pay.
    paidBreaks: [{ duration: 15, isPaying: false }],
    breaks: [
      { in: { at: NOW - 60 * MINUTE }, out: { at: NOW - 55 * MINUTE }, isPaying: true },
      { in: { at: NOW - 12 * MINUTE }, out: {}, isPaying: true },
    ],
  },
};

it.each([
  [
    'work without its unpaid break',
    statusOf(WORKING, { startedAgo: 120, unpaidBreakTakenPeriodInM: 30 }),
    { duration: '01:30:00', text: 'Working', color: 'good', showSpinner: true },
  ],
  [
    'work that starts in the future, by this clock',
    statusOf(WORKING, { startedAgo: -0.1 }),
    { duration: '00:00:00', text: 'Working' },
  ],
  [
    'work past the end',
    statusOf(WORKING, { startedAgo: 120 }, { endsIn: -1 }),
    { duration: '02:00:00', text: 'Working', extraStatusText: 'In excess', color: 'medium' },
  ],
  [
    'work with an open end',
    statusOf(WORKING, { startedAgo: 120 }, { endsIn: -1, hideEndsAt: true }),
    { extraStatusText: undefined, color: 'good' },
  ],
  [
    'a paid break with time left',
    statusOf(IN_PAID_BREAK, { startedAgo: 9 }, twoPaidBreaks),
    { duration: '00:01:00', color: 'primary', extraStatusText: undefined, refreshWhenOver: true },
  ],
  [
    'a paid break that lasts too long',
    statusOf(IN_PAID_BREAK, { startedAgo: 12 }, twoPaidBreaks),
    { duration: '00:02:00', color: 'medium', extraStatusText: 'In excess', refreshWhenOver: false },
  ],
  [
    'an unpaid break',
    statusOf(IN_UNPAID_BREAK, { startedAgo: 29, breakDurationInM: 30 }),
    { duration: '00:29:00', color: 'primary', extraStatusText: undefined },
  ],
  [
    'an unpaid break that lasts too long',
    statusOf(IN_UNPAID_BREAK, { startedAgo: 30, breakDurationInM: 30 }),
    { duration: '00:30:00', color: 'medium', extraStatusText: 'In excess' },
  ],
  [
    'an unpaid break that starts in the future, by this clock',
    statusOf(IN_UNPAID_BREAK, { startedAgo: -0.1 }),
    { duration: '00:00:00', color: 'primary' },
  ],
  [
    'a shift about to start',
    statusOf(NON_WORKING, {}, { startsIn: 1 }),
    { duration: '00:01:00', text: 'Starts in', color: 'good', refreshWhenOver: true },
  ],
  [
    'a shift that should have started',
    statusOf(NON_WORKING, {}, { startsIn: -1 }),
    { duration: '00:01:00', text: 'Late', color: 'high', refreshWhenOver: true },
  ],
  [
    'a punch before work counts',
    statusOf(PENDING, { startedAgo: -5 }),
    { duration: '00:05:00', text: 'Begins in', color: 'primary', showSpinner: false },
  ],
  [
    'work that has begun to count',
    statusOf(PENDING, { startedAgo: 5, unpaidBreakTakenPeriodInM: 2 }),
    { duration: '00:03:00', text: 'Working', color: 'good', showSpinner: true },
  ],
  [
    'work that counts past the end',
    statusOf(PENDING, { startedAgo: 5 }, { endsIn: -1 }),
    { duration: '00:05:00', text: 'In excess', color: 'medium' },
  ],
  [
    'a timer without a start',
    statusOf(PENDING),
    { duration: undefined, text: 'Begins in', color: 'primary' },
  ],
  ['absence', statusOf(ABSENT), { duration: '01:00:00', text: 'Late', color: 'high' }],
  [
    'absence by a clock that is behind',
    statusOf(ABSENT, {}, { startsIn: 5 }),
    { duration: '00:00:00' },
  ],
])('shows %s', (_, status, expected) => {
  expect(status).toMatchObject(expected);
});

/** From 22:00 to 06:00 on a wall in Toronto, in the nights in which the clocks change. */
it.each([
  ['spring', '2025-03-08T22:00-05:00', '2025-03-09T06:00-04:00', '07:00:00'],
  ['autumn', '2025-11-01T22:00-04:00', '2025-11-02T06:00-05:00', '09:00:00'],
])('counts the hours that a night in %s really has', (_, start, end, hours) => {
  const [startsAt, endsAt] = [Date.parse(start), Date.parse(end)];
  const timeZone = 'America/Toronto';
  const shift = deserialize(ScheduleEvent, { startsAt, endsAt, timeZone });
  const look = (status: EventsToClockTimerStatus, at: number) =>
    eventClockingService
      .clockingTimerStatusFactory(
        texts,
        colors,
        deserialize(EventsToClockTimer, { status, startedAt: startsAt }),
        shift,
        // The phone is somewhere else.
        DateTime.fromMillis(at, { zone: 'Asia/Tokyo' }),
      )
      ?.duration?.toFormat('hh:mm:ss');
  expect(look(WORKING, endsAt)).toBe(hours);
  expect(look(NON_WORKING, startsAt - HOUR)).toBe('01:00:00');
  expect(shift.endsAtDateTime.toFormat('HH:mm')).toBe('06:00');
});

it('shows nothing for a status it does not know', () => {
  expect(statusOf(6 as EventsToClockTimerStatus)).toBeUndefined();
});
