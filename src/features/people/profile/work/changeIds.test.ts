import { changeIds } from './changeIds';

const records = (...ids: string[]) => ids.map((_id) => ({ _id }));
const offered = records('a', 'b', 'c');

it.each([
  ['adds at the end', ['b', 'a'], records('a', 'b', 'c'), ['b', 'a', 'c']],
  ['drops what is no longer ticked', ['a', 'b', 'c'], records('c'), ['c']],
  ['keeps what was not offered', ['x', 'a'], records('b'), ['x', 'b']],
])('%s', (_what, ids, ticked, expected) => {
  expect(changeIds(ids, offered, ticked)).toEqual(expected);
});
