/*
 * Checks the derived flags of checked budgets and the joining of alerts, on objects built by
 * deserialize so that getters and field defaults are present.
 */
import { deserialize } from '@/http/deserialize';
import { SimplifiedMember } from '@/model/organisation/Member';
import { Budget } from './Budget';
import { budgetsRelationsMapper } from './budgetsRelationsMapper';
import { ValidateBudget } from './ValidateBudget';

// The first row changes only the totals, which shows that the flag compares what remains. The
// second leaves exactly 0: the budget is used up but not exceeded. At -0.5 it is.
it.each([
  [{ remaining: 10, remainingWithShifts: 10, total: 1, totalWithShifts: 2 }, false, false],
  [{ remaining: 10, remainingWithShifts: 0 }, true, false],
  [{ remaining: 10, remainingWithShifts: -0.5 }, true, true],
])('a week with %j', (json, hasDifferentWithShiftsValue, willExceedBudget) => {
  const [period] = deserialize(ValidateBudget, { periods: [json] }).periods;
  expect(period).toMatchObject({ hasDifferentWithShiftsValue, willExceedBudget });
});

it('warns when one of its weeks does', () => {
  expect(deserialize(ValidateBudget, {}).hasWarning).toBe(false);
  expect(deserialize(ValidateBudget, { periods: [{}, { warning: 'low' }] }).hasWarning).toBe(true);
});

it('joins a budget with those it alerts', () => {
  // No member has the id 'gone', so the joined alert keeps that id while its adminMember is
  // undefined.
  const alert = { adminMemberId: 'gone', supervisorMemberId: 'sam' };
  const [joined] = budgetsRelationsMapper.mapBudgetsWithRelations(
    [deserialize(Budget, { alert })],
    [],
    [],
    [],
    deserialize(SimplifiedMember, [{ _id: 'sam' }]),
  );
  expect(joined).toMatchObject({
    frequency: 'week',
    teams: undefined,
    alertWithRelations: { ...alert, adminMember: undefined, supervisorMember: { _id: 'sam' } },
  });
});
