import { settleChoice } from './settleChoice';

const teams = ['bar', 'till'].map((_id) => ({ _id }));

it.each([
  ['waits for the options', 'van', undefined, true, 'van'],
  ['takes the only one', 'van', teams.slice(0, 1), false, 'bar'],
  ['keeps what can still be chosen', 'till', teams, true, 'till'],
  ['drops what belonged to the former position', 'van', teams, true, undefined],
  ['keeps what it started with', 'van', teams, false, 'van'],
  ['has nothing to drop', undefined, [], true, undefined],
])('%s', (_, chosen, options, hasPicked, expected) => {
  expect(settleChoice(chosen, options, hasPicked)).toBe(expected);
});
