import { withChanges } from '@/http/withChanges';
import type { BudgetPeriod, ValidateBudget } from '@/model/scheduling/budget/ValidateBudget';
import { isSameValue } from '@/ui/form/isSameValue';

const shareOf = ({ remaining, remainingWithShifts }: BudgetPeriod) =>
  remaining - remainingWithShifts;

/** What tells budgets apart, which have no id: teams may call theirs by the same name. */
const aboutOf = (budget: ValidateBudget) => withChanges(budget, { periods: [] });

/** The budgets with a changed shift in place of the stored one, whose share is gone from what remains. */
export const takeOffStored = (
  budgets: readonly ValidateBudget[],
  stored: readonly ValidateBudget[],
): ValidateBudget[] =>
  budgets.map((budget) => {
    const former = stored.find((one) => isSameValue(aboutOf(one), aboutOf(budget)));
    const periods = budget.periods.map((period) => {
      const week = former?.periods.find(({ fromDate }) => fromDate === period.fromDate);
      const changed = withChanges(period, {
        remainingWithShifts: period.remaining - (shareOf(period) - (week ? shareOf(week) : 0)),
      });
      return changed.willExceedBudget ? changed : withChanges(changed, { warning: undefined });
    });
    return withChanges(budget, { periods });
  });
