import { useRead } from '@/http/useRead';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useExpensesApi } from '@/model/scheduling/expense/ExpensesApi';

export const expensesKey = ['expenses'];

/** The person's own expenses, the newest first. */
export function useMemberExpenses() {
  const { getList } = useExpensesApi();
  const { _id: memberId = '' } = useCurrentMember() ?? {};
  const { data, ...read } = useRead({
    queryKey: expensesKey,
    queryFn: () => getList(memberId),
  });
  return { expenses: data, read };
}
