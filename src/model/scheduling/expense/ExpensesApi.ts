import { Api } from '@/http/Api';
import { queryFactory } from '@/http/queryFactory';
import { useApi } from '@/http/useApi';
import { useGroupId } from '@/model/organisation/useGroupId';
import { appendFile } from '@/platform/appendFile';
import type { PickedFile } from '@/platform/filePicker';
import { type ExpenseBody, expenseEndpoints, type GetExpenseTypesResponse } from './endpoints';
import type { Expense } from './Expense';

function inParts(body: ExpenseBody, files: readonly PickedFile[]): FormData {
  const form = new FormData();
  for (const file of files) appendFile(form, 'files', file);
  form.append('data', JSON.stringify(body));
  return form;
}

export class ExpensesApi extends Api<{ groupId: string }> {
  readonly queries = queryFactory('expenses', {
    get: (id: string) => ({ queryKey: [id], queryFn: () => this.get(id) }),
    getList: (memberId: string) => ({
      queryKey: ['list', memberId],
      queryFn: () => this.getList(memberId),
    }),
    getTypes: (withDeleted?: boolean, memberId?: string) => ({
      queryKey: ['types', withDeleted, memberId],
      queryFn: () => this.getTypes(withDeleted, memberId),
    }),
  });

  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/expenses`;
  }

  get(expenseId: string): Promise<Expense> {
    return this.send(expenseEndpoints.get, { params: { ...this.params, expenseId } });
  }
  /** The newest first. */
  getList(memberId: string): Promise<Expense[]> {
    return this.send(expenseEndpoints.getList, {
      params: this.params,
      body: { forMemberIds: [memberId], sort: { date: -1 } },
    });
  }
  getTypes(withDeleted?: boolean, memberId?: string): Promise<GetExpenseTypesResponse> {
    const query = { withDeleted, memberId };
    return this.send(expenseEndpoints.getTypes, { params: this.params, query });
  }
  create(body: ExpenseBody, files: readonly PickedFile[] = []): Promise<unknown> {
    return this.send(expenseEndpoints.create, { params: this.params, body: inParts(body, files) });
  }
  update(expenseId: string, body: ExpenseBody, files: readonly PickedFile[]): Promise<unknown> {
    const params = { ...this.params, expenseId };
    return files.length
      ? this.send(expenseEndpoints.update, { params, body: inParts(body, files) })
      : this.send(expenseEndpoints.update, { params, body });
  }
  deleteExpense(expenseId: string): Promise<unknown> {
    return this.send(expenseEndpoints.deleteExpense, { params: { ...this.params, expenseId } });
  }
}

export const useExpensesApi = (): ExpensesApi => useApi(ExpensesApi, { groupId: useGroupId() });
