import { settle } from './useLeaveLists';

const those = (...ids: string[]) => ids.map((_id) => ({ _id }));

it.each([
  ['stays where this member has it, too', 'ana', those('ana', 'ben'), 'ana'],
  ['goes where this member has others', 'ana', those('ben', 'eve'), undefined],
  ['gives way to the only one', 'ana', those('ben'), 'ben'],
  ['is not sent before this member’s are known', 'ana', undefined, undefined],
])('a manager chosen for another member %s', (_, id, options, expected) => {
  expect(settle(id, options, true)).toBe(expected);
});
