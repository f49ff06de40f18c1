import { type Direction, stepNumber } from './stepNumber';

const week = { minValue: 0, maxValue: 168 };

it.each<[number, 'pressed' | 'held', Direction, number]>([
  [167, 'pressed', 'up', 168],
  [168, 'pressed', 'up', 168],
  [0, 'pressed', 'down', 0],
  [0.5, 'pressed', 'down', 0.5],
  [160, 'held', 'up', 165],
  [165, 'held', 'up', 165],
  [37.5, 'held', 'up', 40],
  [37.5, 'held', 'down', 35],
  [7, 'held', 'down', 5],
  [5, 'held', 'down', 5],
])('%d %s %s is %d', (value, how, direction, next) => {
  expect(stepNumber(value, direction, how === 'held', week)).toBe(next);
});
