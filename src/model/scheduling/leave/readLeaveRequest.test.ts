import { DateTime } from 'luxon';
import type { Json } from '@/http/Json';
import { HolidayLeaveRequestWithRelations, readLeaveRequest } from './LeaveRequestWithRelations';

const read = (json: object) => readLeaveRequest(json as Json<HolidayLeaveRequestWithRelations>);

it.each([
  [{ holidayId: 'xmas' }, true],
  [{ holidayId: '' }, false],
  [{}, false],
])('%j is the leave of a holiday: %s', (json, expected) => {
  expect(read(json) instanceof HolidayLeaveRequestWithRelations).toBe(expected);
});

it.each([
  ['PRORATE', undefined, true],
  ['PRORATE_VARIABLE', 1, false],
  ['FIXED', undefined, false],
])('an amount by %s, worked out at %s, is still open: %s', (hoursCalculation, at, expected) => {
  expect(read({ holidayId: 'xmas', hoursCalculation, hoursCalculationAt: at })).toMatchObject({
    showCalculationNotAvailableMessage: expected,
  });
});

it('the period that pays for a holiday has the same days wherever somebody looks at them', () => {
  const timeZone = 'Asia/Tokyo';
  const calculationFrom = DateTime.fromISO('2025-06-16', { zone: timeZone }).toMillis();
  const holiday = read({ holidayId: 'xmas', calculationFrom, timeZone });
  expect(holiday).toMatchObject({ calculationToDateTime: undefined });
  expect((holiday as HolidayLeaveRequestWithRelations).calculationFromDateTime?.toISODate()).toBe(
    '2025-06-16',
  );
});
