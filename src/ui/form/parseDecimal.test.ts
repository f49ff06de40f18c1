import { startI18n } from '@/i18n/i18n';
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
  ['1,250', 1250],
  ['12,345,678', 12_345_678],
  ['1.250', 1.25],
  ['0,125', 0.125],
  ['1,2500', 1.25],
  ['-', null],
  ['.', null],
  ['', null],
])('reads "%s" as %s', (text, number) => {
  expect(parseDecimal(text)).toBe(number);
});

it.each([
  ['es', 1250],
  ['fr', 1.25],
])('in "%s", reads "1.250" as %s', async (language, number) => {
  await startI18n(language);
  expect(['1.250', '1,250', '0.125'].map(parseDecimal)).toEqual([number, 1.25, 0.125]);
});
