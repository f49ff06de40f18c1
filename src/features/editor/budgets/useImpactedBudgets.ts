import { operation } from '@/http/service';
import { useRead } from '@/http/useRead';
import { type BudgetsImpactedQuery, budgetEndpoints } from '@/model/scheduling/budget/endpoints';

const getImpacted = operation(budgetEndpoints.getImpacted);

/** What a shift leaves of the budgets that it touches. */
export const useImpactedBudgets = (request: BudgetsImpactedQuery | undefined) =>
  useRead({
    queryKey: ['budgets-impacted', request],
    queryFn: async () => (request ? (await getImpacted(request)).budgets : []),
    enabled: !!request,
  });
