import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { appendFile } from '@/platform/appendFile';
import type { PickedFile } from '@/platform/filePicker';
import { type ExpenseBody, expenseEndpoints } from './endpoints';

function inParts(body: ExpenseBody, files: readonly PickedFile[]): FormData {
  const form = new FormData();
  for (const file of files) appendFile(form, 'files', file);
  form.append('data', JSON.stringify(body));
  return form;
}

export class ExpensesApi extends Api<InGroup> {
  get = this.operation(expenseEndpoints.get);
  /** The newest first. */
  getList = (memberId: string) =>
    this.send(expenseEndpoints.getList, {
      body: { forMemberIds: [memberId], sort: { date: -1 } },
    });
  getTypes = (withDeleted?: boolean, memberId?: string) =>
    this.send(expenseEndpoints.getTypes, { query: { withDeleted, memberId } });
  create = (body: ExpenseBody, files: readonly PickedFile[] = []) =>
    this.send(expenseEndpoints.create, { body: inParts(body, files) });
  update = (expenseId: string, body: ExpenseBody, files: readonly PickedFile[]) =>
    this.send(expenseEndpoints.update, {
      params: { expenseId },
      body: files.length ? inParts(body, files) : body,
    });
  deleteExpense = this.operation(expenseEndpoints.deleteExpense);
  addType = this.operation(expenseEndpoints.addType);
  updateType = this.operation(expenseEndpoints.updateType);
  deleteType = this.operation(expenseEndpoints.deleteType);
}

export const useExpensesApi = () => useGroupApi(ExpensesApi);
