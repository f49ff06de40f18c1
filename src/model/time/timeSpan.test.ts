import { DateTime } from 'luxon';
import { endAt, moveToDay, startAt, type TimeSpan } from './timeSpan';

const zone = 'America/Toronto';
const at = (text: string) => DateTime.fromISO(text, { zone });
const MINUTES = 60;

it.each<[string, [string, string?], (span: TimeSpan) => TimeSpan, [string, string?]]>([
  [
    'an end before the start is on the next day',
    ['2025-06-10T22:00', '2025-06-10T23:00'],
    (span) => endAt(span, 8 * MINUTES),
    ['2025-06-10T22:00', '2025-06-11T08:00'],
  ],
  [
    'an end at the start is a day later',
    ['2025-06-10T08:00', '2025-06-10T09:00'],
    (span) => endAt(span, 8 * MINUTES),
    ['2025-06-10T08:00', '2025-06-11T08:00'],
  ],
  [
    'a start at the end leaves no time between them',
    ['2025-06-10T08:00', '2025-06-10T09:00'],
    (span) => startAt(span, 9 * MINUTES),
    ['2025-06-10T09:00', '2025-06-10T09:00'],
  ],
  [
    'a later start keeps an end of the same day to the second',
    ['2025-06-10T08:00', '2025-06-10T16:31:20'],
    (span) => startAt(span, 9 * MINUTES),
    ['2025-06-10T09:00', '2025-06-10T16:31:20'],
  ],
  [
    'a start after the end leaves the end for the next day',
    ['2025-06-10T09:00', '2025-06-10T17:00'],
    (span) => startAt(span, 18 * MINUTES),
    ['2025-06-10T18:00', '2025-06-11T17:00'],
  ],
  [
    'an end is set by the clock in the night of the spring change',
    ['2025-03-08T22:00', '2025-03-09T06:00'],
    (span) => endAt(span, 7 * MINUTES),
    ['2025-03-08T22:00', '2025-03-09T07:00'],
  ],
  [
    'a night that becomes a morning ends on its own day',
    ['2025-06-10T22:00', '2025-06-11T06:00'],
    (span) => startAt(span, 4 * MINUTES),
    ['2025-06-10T04:00', '2025-06-10T06:00'],
  ],
  [
    'a night keeps its times of day on the night of the spring change',
    ['2025-06-10T22:00', '2025-06-11T06:00'],
    (span) => moveToDay(span, at('2025-03-08')),
    ['2025-03-08T22:00', '2025-03-09T06:00'],
  ],
  [
    'the same day again changes no punch',
    ['2025-06-10T08:02:37', '2025-06-10T16:31:20'],
    (span) => moveToDay(span, at('2025-06-10')),
    ['2025-06-10T08:02:37', '2025-06-10T16:31:20'],
  ],
  [
    'who is still at work has no end on any day',
    ['2025-06-10T08:00'],
    (span) => moveToDay(startAt(span, 7 * MINUTES), at('2025-06-09')),
    ['2025-06-09T07:00'],
  ],
])('%s', (_, [from, to], change, [start, end]) => {
  const changed = change({ startsAt: at(from), endsAt: to ? at(to) : undefined });
  expect(changed.startsAt.toISO()).toBe(at(start).toISO());
  expect(changed.endsAt?.toISO()).toBe(end && at(end).toISO());
});
