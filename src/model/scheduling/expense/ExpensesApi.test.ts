import { HttpClient } from '@/http/HttpClient';
import type { ExpenseBody } from './endpoints';
import { getExpenseTypeName } from './Expense';
import { ExpensesApi } from './ExpensesApi';

const httpClient = new HttpClient();
const request = jest.spyOn(httpClient.transport, 'request').mockResolvedValue({});
const api = new ExpensesApi(httpClient, 'https://api', { groupId: 'g' });
const body = { amount: 12, note: '' } as ExpenseBody;
const file = { uri: 'file:///receipt.jpg', type: 'image/jpeg', name: 'receipt.jpg' };

function sent() {
  const { data, url, method } = request.mock.lastCall?.[0] ?? {};
  // Phones write a file's own name behind that of its part.
  const parts = data instanceof FormData ? [...data.keys()].map((key) => key.split('"')[0]) : data;
  return `${method} ${url} ${JSON.stringify(parts)}`;
}

it('sends files before the data they belong to', async () => {
  await api.create(body, [file, file]);
  expect(sent()).toBe('POST /v1/groups/g/expenses ["files","files","data"]');
  await api.create(body);
  expect(sent()).toBe('POST /v1/groups/g/expenses ["data"]');
});

it('changes an expense in parts only when there are files', async () => {
  await api.update('e', body, [file]);
  expect(sent()).toBe('PATCH /v1/groups/g/expenses/e ["files","data"]');
  await api.update('e', body, []);
  expect(sent()).toBe(`PATCH /v1/groups/g/expenses/e ${JSON.stringify(body)}`);
});

it.each([
  [{ en: 'Meal', fr: 'Repas' }, 'Repas'],
  [{ en: 'Meal', fr: '' }, 'Meal'],
  [{ en: 'Meal' }, 'Meal'],
  [null, undefined],
])('names the type %j in French: %s', (names, expected) => {
  expect(getExpenseTypeName({ _id: 't', names }, 'fr')).toBe(expected);
});
