import { operation } from '@/http/service';
import { type Read, useRead } from '@/http/useRead';
import { type BudgetsImpactedQuery, budgetEndpoints } from '@/model/scheduling/budget/endpoints';
import type { ValidateBudget } from '@/model/scheduling/budget/ValidateBudget';
import { takeOffStored } from './takeOffStored';

const getImpacted = operation(budgetEndpoints.getImpacted);

const useAnswer = (request: BudgetsImpactedQuery | undefined) =>
  useRead({
    queryKey: getImpacted.key(request),
    queryFn: async () => (request ? (await getImpacted(request)).budgets : []),
    enabled: !!request,
  });

/**
 * What a shift leaves of the budgets that it touches. The service takes every shift for a new one: of one
 * that counts already it is asked about `stored`, too.
 */
export function useImpactedBudgets(
  request: BudgetsImpactedQuery | undefined,
  stored: BudgetsImpactedQuery | undefined,
): Read<ValidateBudget[]> {
  const read = useAnswer(request);
  const former = useAnswer(stored);
  if (!stored) return read;
  return former.data
    ? { ...read, data: read.data && takeOffStored(read.data, former.data) }
    : former;
}
