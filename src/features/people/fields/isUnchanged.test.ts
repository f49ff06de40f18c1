import { isUnchanged } from './isUnchanged';

it.each([
  ['', undefined, true],
  ['', null, true],
  ['', 'Anna', false],
  [0, undefined, false],
  [[], undefined, true],
  [['a', 'b'], ['a'], false],
  [{ line1: '', city: 'Laval' }, { city: 'Laval', country: null }, true],
  [{ line1: '', city: '' }, undefined, true],
  [{ line1: '', city: 'Laval' }, null, false],
])('%j after %j: %s', (value, known, expected) => {
  expect(isUnchanged(value, known)).toBe(expected);
});
