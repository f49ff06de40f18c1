import { seldomChanges } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { expenseEndpoints } from '@/model/scheduling/expense/endpoints';
import { useExpensesApi } from '@/model/scheduling/expense/ExpensesApi';

/** What an expense can be for; with those that were deleted since, what it once was for. */
export function useExpenseTypes(withDeleted?: boolean) {
  const { getTypes } = useExpensesApi();
  const { data, ...read } = useRead({
    queryKey: keyOf(expenseEndpoints.getTypes, withDeleted),
    queryFn: () => getTypes(withDeleted),
    ...seldomChanges,
  });
  return { expenseTypes: data?.expenseTypes, read };
}
