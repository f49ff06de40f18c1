import { parseDecimal } from './parseDecimal';

it.each([
  ['12', 12],
  ['12,5', 12.5],
  ['5,', 5],
  [',75', 0.75],
  ['-3', -3],
  ['14.20 $/h', 14.2],
  ['ab7', 7],
  ['1,000.50', 1000.5],
  ['1.000,50', 1000.5],
  ['1 000,50', 1000.5],
  ['1\u202f000,50', 1000.5],
  ['-', null],
  ['.', null],
  ['', null],
])('reads "%s" as %s', (text, number) => {
  expect(parseDecimal(text)).toBe(number);
});
