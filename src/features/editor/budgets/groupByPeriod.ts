import type { BudgetPeriod, ValidateBudget } from '@/model/scheduling/budget/ValidateBudget';

type Entry = { budget: ValidateBudget; period: BudgetPeriod };

/** What each week leaves of the budgets, in the order in which the weeks come. */
export function groupByPeriod(budgets: readonly ValidateBudget[]): Entry[][] {
  const groups = new Map<string, Entry[]>();
  for (const budget of budgets)
    for (const period of budget.periods) {
      const key = `${period.fromDate} ${period.toDate}`;
      const group = groups.get(key) ?? [];
      groups.set(key, group);
      group.push({ budget, period });
    }
  return [...groups.values()];
}
