import { endpoint, type } from '@/http/endpoint';
import { Expense, type ExpenseType } from './Expense';

export type ExpenseBody = {
  amount: number;
  day: number;
  month: number;
  year: number;
  memberId: string;
  typeId: string;
  note: string;
  timeZone: string;
};

export type GetExpenseTypesResponse = { expenseTypes: ExpenseType[] };

const typeChanges = type<Partial<ExpenseType>>();

export const expenseEndpoints = {
  getList: endpoint('POST v1/groups/{groupId}/expenses/get', {
    body: type<{ forMemberIds: string[]; sort: { date: -1 } }>(),
    answer: [Expense],
  }),
  get: endpoint('GET v1/groups/{groupId}/expenses/{expenseId}', { answer: Expense }),
  getTypes: endpoint('GET v1/groups/{groupId}/expenses/types', {
    query: type<{ withDeleted?: boolean; memberId?: string }>(),
    answer: type<GetExpenseTypesResponse>(),
  }),
  /** Parts "files", then "data" with the body as JSON. */
  create: endpoint('POST v1/groups/{groupId}/expenses', { body: type<FormData>() }),
  /** In parts, as when it was created, only with files. */
  update: endpoint('PATCH v1/groups/{groupId}/expenses/{expenseId}', {
    body: type<ExpenseBody | FormData>(),
  }),
  deleteExpense: endpoint('DELETE v1/groups/{groupId}/expenses/{expenseId}'),
  addType: endpoint('POST v1/groups/{groupId}/expenses/types', { body: typeChanges }),
  updateType: endpoint('PATCH v1/groups/{groupId}/expenses/types/{typeId}', { body: typeChanges }),
  deleteType: endpoint('DELETE v1/groups/{groupId}/expenses/types/{typeId}'),
};
