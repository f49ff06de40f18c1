import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useExpensesApi } from '@/model/scheduling/expense/ExpensesApi';
import { expenseEndpoints } from '@/model/scheduling/expense/endpoints';

/** The person's own expenses, the newest first. */
export function useMemberExpenses() {
  const { getList } = useExpensesApi();
  const { _id: memberId = '' } = useCurrentMember() ?? {};
  const { data, ...read } = useRead({
    queryKey: keyOf(expenseEndpoints.getList),
    queryFn: () => getList(memberId),
  });
  return { expenses: data, read };
}
