import { rebase } from './rebase';

const records = (...ids: string[]) => ids.map((_id) => ({ _id }));

it.each<[string, typed: unknown[], seen: unknown[], now: unknown[], expected?: unknown[]]>([
  [
    'what others have added and taken away',
    ['a', 'c'],
    ['a', 'b'],
    ['b', 'd', 'a'],
    ['d', 'a', 'c'],
  ],
  ['what both have added', ['a', 'c'], ['a'], ['c', 'a', 'd'], ['c', 'a', 'd']],
  ['the first of a list', ['a'], [], ['b'], ['b', 'a']],
  ['records', records('a', 'c'), records('a'), records('b', 'a'), records('b', 'a', 'c')],
  ['what others have emptied', ['a', 'c'], ['a'], [], undefined],
  ['what cannot be told apart', [{ duration: 15 }], [], [{ duration: 30 }], undefined],
])('in a list that both change: %s', (_, typed, seen, now, expected) => {
  const { values, theirs } = rebase({
    typed: { list: typed },
    known: [{ list: seen }],
    now: { list: now },
  });
  expect(theirs).toEqual(expected ? undefined : { list: now });
  expect(values.list).toEqual(expected ?? typed);
});

it('knows a list that was sent without an answer, whether it has counted or not', () => {
  const list = (...ids: string[]) => ({ list: ids });
  const merge = (typed: object, now: object) =>
    rebase({ typed, known: [list('a', 'b'), list('a', 'b', 'c')], now }).values;
  expect(merge(list('a', 'b', 'c'), list('a', 'b', 'd'))).toEqual(list('a', 'b', 'd', 'c'));
  expect(merge(list('a', 'b'), list('a', 'b', 'c', 'd'))).toEqual(list('a', 'b', 'd'));
});

it('takes records for the same however much they say', () => {
  const ann = { _id: 'ann' };
  const { values, theirs } = rebase({
    typed: { people: [ann], hours: 8 },
    known: [{ people: [], hours: 8 }],
    now: { people: [{ ...ann, name: 'Ann' }], hours: 8 },
    together: ['people', 'hours'],
  });
  expect([values, theirs]).toEqual([{ people: [ann], hours: 8 }, undefined]);
});

it('follows in what belongs together once all is so that somebody wants, as after a lost answer', () => {
  const { values, theirs } = rebase({
    typed: { days: 2, hours: 8 },
    known: [
      { days: 1, hours: 8 },
      { days: 2, hours: 8 },
    ],
    now: { days: 2, hours: 16 },
    together: ['days', 'hours'],
  });
  expect([values, theirs]).toEqual([{ days: 2, hours: 16 }, undefined]);
});
