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
