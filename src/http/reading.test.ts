import { Api } from './Api';
import { endpoint, type } from './endpoint';
import { HttpClient } from './HttpClient';
import { queryClient } from './queryClient';
import { keyOf, reading } from './reading';

const getShifts = endpoint('GET groups/{groupId}/members/{memberId}/shifts', {
  query: type<{ from: number }>(),
  answer: type<number>(),
});

class ShiftsApi extends Api<{ groupId: string; memberId?: string }> {
  get = this.operation(getShifts);
}
const shiftsOf = (known: { memberId?: string }) =>
  new ShiftsApi(new HttpClient(), '', { groupId: 'g', ...known }).get;

afterEach(() => queryClient.clear());

it('an answer is made stale by its endpoint, by the ids it is about, and alone', () => {
  const [count, sum] = [1, 2].map((answer) =>
    reading(getShifts, async (_memberId: string, _from: number) => answer),
  );
  const keys = {
    'Ann, counted': count?.key('ann', 1),
    'Ann, added up': sum?.key('ann', 1),
    'Bob, counted': count?.key('bob', 1),
    'Ann, by a client of her own': shiftsOf({ memberId: 'ann' }).key({ from: 1 }),
  };
  for (const [name, key] of Object.entries(keys)) queryClient.setQueryData(key ?? [], name);
  const found = (queryKey: readonly unknown[]) =>
    queryClient.getQueriesData({ queryKey }).map(([, name]) => name);

  expect(found(keyOf(getShifts))).toEqual(Object.keys(keys));
  expect(found(keyOf(getShifts, 'ann'))).toEqual([
    'Ann, counted',
    'Ann, added up',
    'Ann, by a client of her own',
  ]);
  expect(found(count?.key() ?? [])).toEqual(['Ann, counted', 'Bob, counted']);
  expect(found(count?.key('ann', 1) ?? [])).toEqual(['Ann, counted']);
});
