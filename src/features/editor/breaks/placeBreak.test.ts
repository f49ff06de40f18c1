/*
 * Checks that a picked time of day lands at the right distance from the start of the shift, also
 * past midnight and when the clocks change, and that starts beyond the end are dropped.
 */
import { DateTime } from 'luxon';
import { Break } from '@/model/scheduling/event/Break';
import { keepBreaks, placeBreak } from './placeBreak';

/**
 * A fixed zone with summer time, so the results don't depend on the machine.
 */
const at = (iso: string) => DateTime.fromISO(iso, { zone: 'America/Toronto' });

it.each([
  ['in the middle', '2025-06-04T09:00', '2025-06-04T17:00', '12:30', 210],
  ['at the very start', '2025-06-04T09:00', '2025-06-04T17:00', '09:00', 0],
  ['before the start', '2025-06-04T09:00', '2025-06-04T17:00', '08:00', undefined],
  ['after the end', '2025-06-04T09:00', '2025-06-04T17:00', '17:30', undefined],
  ['before midnight', '2025-06-04T22:00', '2025-06-05T06:00', '23:30', 90],
  ['after midnight', '2025-06-04T22:00', '2025-06-05T06:00', '02:00', 240],
  ['in the evening before', '2025-06-04T22:00', '2025-06-05T06:00', '21:00', undefined],
  ['after the clocks went forward', '2025-03-08T22:00', '2025-03-09T06:00', '04:00', 300],
  ['after the clocks went back', '2025-11-01T22:00', '2025-11-02T06:00', '04:00', 420],
])('%s', (_, startsAt, endsAt, time, expected) => {
  // The date is only a carrier for reading the time; the date of the shift comes from startsAt.
  const { hour, minute } = at(`2025-06-04T${time}`);
  // From 22:00 to 04:00 is 300 minutes when an hour is skipped and 420 when one is repeated, not
  // 360.
  const offset = placeBreak({ startsAt: at(startsAt), endsAt: at(endsAt) }, hour * 60 + minute);
  expect(offset).toBe(expected);
  if (offset !== undefined)
    expect(at(startsAt).plus({ minutes: offset }).toFormat('HH:mm')).toBe(time);
});

// The shift lasts 240 minutes: a start at exactly 240 stays, 420 goes.
it('no break begins after a shift that was shortened', () => {
  const [early, late] = [60, 420].map((startInM) => Object.assign(new Break(), { startInM }));
  const times = { startsAt: at('2025-06-04T09:00'), endsAt: at('2025-06-04T13:00') };
  const paidBreaks = [early, late] as Break[];
  expect(keepBreaks({ breakPeriodStartInM: 240, paidBreaks }, times)).toMatchObject({
    breakPeriodStartInM: 240,
    paidBreaks: [{ startInM: 60 }, { startInM: undefined }],
  });
});
