/*
 * Checks the sentences for a week of a budget from its three figures to the finished English text.
 * Each row runs through `getFormattedValue` and `describePeriod` together, so rounding and choice
 * of sentence are tested at once.
 */
import { deserialize } from '@/http/deserialize';
import { startI18n } from '@/i18n/i18n';
import { formatMoney } from '@/model/formatting/formatMoney';
import { BudgetPeriod, BudgetType } from '@/model/scheduling/budget/ValidateBudget';
import { describePeriod, getFormattedValue } from './formatBudget';

const { AMOUNT, HOUR } = BudgetType;

it.each([
  [HOUR, [12.46, 12.46, 12.46], '12.5h remaining'],
  [HOUR, [12, 8, 12], '12h remaining (8h) with drafts'],
  [HOUR, [12, 8, 4], '4h remaining after adding this shift'],
  [HOUR, [2, 2, -3.25], 'You will exceed the budget by 3.3h by adding this shift'],
  // It was exceeded before, and a draft does not count.
  [HOUR, [-3, -3, -3], '-3h remaining'],
  [AMOUNT, [500, 500, 420.5], '$420.50 remaining after adding this shift'],
  // What is left of a budget that the shift fills, as a computer subtracts it.
  [HOUR, [23 / 3, 23 / 3, 40 - 97 / 3 - 23 / 3], '0h remaining after adding this shift'],
  [AMOUNT, [20.1, 20.1, 170.75 - 150.65 - 20.1], '$0.00 remaining after adding this shift'],
])('of a budget by %s with %j is said: %s', async (type, figures, text) => {
  // The texts are looked up when `describePeriod` runs, so the language has to be there before.
  await startI18n('en');
  const [remaining, remainingWD, remainingWithShifts] = figures;
  // Given the three figures alone, the model itself works out whether the shift makes a difference
  // and whether it exceeds the budget.
  const period = deserialize(BudgetPeriod, { remaining, remainingWD, remainingWithShifts });
  const write = (value: number) =>
    getFormattedValue((money, digits) => formatMoney(money, 'en', digits), value, type);
  expect(describePeriod(period, write, false)).toBe(text);
});
