import { lighten } from './lighten';

it.each([
  ['#DC2626', 0.45, '#FCECEC'],
  ['#FB923C', 0.325, '#FEEDDE'],
  ['#000000', 0.4, '#666666'],
  ['#abc', 0, '#AABBCC'],
  ['#FFFFFF', 0.2, '#FFFFFF'],
  ['#808080', 0.9, '#FFFFFF'],
])('%s lightened by %d is %s', (color, amount, expected) => {
  expect(lighten(color, amount)).toBe(expected);
});
