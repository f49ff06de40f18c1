/*
 * Checks the usual working hours for missing values, nights and a change of clocks.
 */
import { DateTime } from 'luxon';
import { getUsualTimes } from './getUsualTimes';

it.each([
  ['2025-06-02', 420, 900, '07:00 to 15:00 on day 2'],
  ['2025-06-02', null, undefined, '08:00 to 09:00 on day 2'],
  ['2025-06-02', 10 * 60, undefined, '10:00 to 11:00 on day 2'],
  ['2025-06-02', 22 * 60, 6 * 60, '22:00 to 06:00 on day 3'],
  // The clocks go forward at 2:00.
  ['2025-03-09', 360, 840, '06:00 to 14:00 on day 9'],
])('on %s, %s to %s minutes are %s', (date, start, end, expected) => {
  // The 16:45 must not show in the result. On 9 March, midnight plus 360 minutes would be 07:00,
  // so the expected 06:00 proves that the minutes are read as wall-clock time.
  const day = DateTime.fromISO(`${date}T16:45`, { zone: 'America/Toronto' });
  const { startsAt, endsAt } = getUsualTimes(day, {
    defaultWorkStartsAtInM: { value: start },
    defaultWorkEndsAtInM: end === undefined ? undefined : { value: end },
  });
  expect(`${startsAt.toFormat('HH:mm')} to ${endsAt.toFormat('HH:mm')} on day ${endsAt.day}`).toBe(
    expected,
  );
});
