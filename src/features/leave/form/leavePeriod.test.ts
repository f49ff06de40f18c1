import { DateTime } from 'luxon';
import {
  endAt,
  endOn,
  type PickedPeriod,
  readPeriod,
  startAt,
  startOn,
  turnEnd,
} from './leavePeriod';

type Step = (period: PickedPeriod) => Partial<PickedPeriod>;

const on = (date: string) => DateTime.fromISO(date, { zone: 'America/Toronto' });
const day = (date: string) => on(date);
const timed = { fromAllDay: false, toAllDay: false };
const whole = { fromAllDay: true, toAllDay: true };

it.each<
  [string, from: string, to: string, flags: typeof timed, Step, readFrom: string, readTo: string]
>([
  [
    'whole days over New Year',
    '2026-12-28T00:00',
    '2026-12-28T23:59:59.999',
    whole,
    (period) => endOn(period, day('2027-01-03')),
    '2026-12-28T00:00:00.000',
    '2027-01-03T23:59:59.999',
  ],
  [
    'a start behind the end takes the end along, at its own time',
    '2025-03-07T09:00',
    '2025-03-07T17:00',
    timed,
    (period) => startOn(period, day('2025-03-10')),
    '2025-03-10T09:00:00.000',
    '2025-03-10T17:00:00.000',
  ],
  [
    'a start that is later than the end on its day',
    '2025-03-07T09:00',
    '2025-03-07T12:00',
    timed,
    (period) => startAt(period, 13 * 60),
    '2025-03-07T13:00:00.000',
    '2025-03-07T13:00:00.000',
  ],
  [
    'times on the day of a clock change',
    '2025-03-09T00:00',
    '2025-03-09T23:59',
    timed,
    (period) => ({ ...startAt(period, 8 * 60), ...endAt(period, 12 * 60) }),
    '2025-03-09T08:00:00.000',
    '2025-03-09T12:00:00.000',
  ],
  [
    'the whole day of a shift until midnight',
    '2025-03-07T16:00',
    '2025-03-08T00:00',
    { fromAllDay: true, toAllDay: false },
    turnEnd,
    '2025-03-07T00:00:00.000',
    '2025-03-07T23:59:59.999',
  ],
])('keeps calendar days and times: %s', (_, from, to, flags, step, readFrom, readTo) => {
  const period = { fromDate: on(from), toDate: on(to), ...flags };
  const read = readPeriod({ ...period, ...step(period) });
  const write = (date: DateTime) => date.toISO({ includeOffset: false });
  expect([write(read.from), write(read.to)]).toEqual([readFrom, readTo]);
});
