/*
 * Checks the helpers for rounding, searching and indexing with inputs that a simpler
 * implementation would get wrong.
 */
import { mapBy } from './collections';
import { makeSearchable } from './makeSearchable';
import { NotificationLevel } from '@/model/organisation/NotificationLevel';
import { roundNumber } from '@/model/formatting/roundNumber';

// In binary, 1.005 * 100 is slightly below 100.5, so plain scaling and rounding would give 1.
// Halves go upwards, hence -2 for -2.5.
it.each([
  [1.005, 2, 1.01],
  [2.5, 0, 3],
  [-2.5, 0, -2],
  [1e-7, 2, 0],
  [1.5e21, 2, 1.5e21],
])('rounds %s to %s decimals: %s', (value, decimals, expected) => {
  expect(roundNumber(value, decimals)).toBe(expected);
});

it.each([
  ['  Éloïse\u00a0 NUÑEZ ', 'eloise nunez'],
  ['Jean-Philippe', 'jean philippe'],
  ['O’Connor', "o'connor"],
  ["O'Connor", 'oconnor'],
  ['Manœuvre', 'manoeuvre'],
])('finds "%s" by "%s"', (name, typed) => {
  expect(makeSearchable(name)).toBe(makeSearchable(typed));
});

it('finds nothing in an index under the names that every object inherits', () => {
  const byId = mapBy([{ _id: 'a' }], '_id');
  expect(byId.a).toEqual({ _id: 'a' });
  // On an ordinary object this would find the inherited Object function.
  expect(byId.constructor).toBeUndefined();
});

it('names the shared colour of two levels after the ordinary one', () => {
  expect(NotificationLevel[0x66ad5c]).toBe('NORMAL');
});
