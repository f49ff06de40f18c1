/*
 * Checks that the share of the stored shift is given back before the changed one counts, and that
 * a warning goes once the budget is no longer exceeded.
 */
import { deserialize } from '@/http/deserialize';
import { ValidateBudget } from '@/model/scheduling/budget/ValidateBudget';
import { takeOffStored } from './takeOffStored';

/** A budget of 40 hours, of which 38 are planned. */
const askAbout = (hours: number, { fromDate = 1, teamId = 'bakery' } = {}) =>
  deserialize(ValidateBudget, [
    {
      names: { en: 'Weekly hours' },
      teamIds: [teamId],
      periods: [{ fromDate, remaining: 2, remainingWithShifts: 2 - hours, warning: 'exceeded' }],
    },
  ]);

// For nine hours the answer says 2 - 9 = -7. The stored shift had a share of 8, so 2 - (9 - 8) = 1
// remains. In another week or team no share is found, and 2 - 8 = -6 stays.
it.each([
  ['untouched', askAbout(8), 2, false],
  ['an hour longer', askAbout(9), 1, false],
  ['three hours longer', askAbout(11), -1, true],
  ['moved to another week', askAbout(8, { fromDate: 2 }), -6, true],
  ['given to another team', askAbout(8, { teamId: 'kiosk' }), -6, true],
])('a shift of eight hours, %s', (_, budgets, remainingWithShifts, hasWarning) => {
  const [budget] = takeOffStored(budgets, askAbout(8));
  expect(budget).toMatchObject({ hasWarning, periods: [{ remainingWithShifts }] });
});
