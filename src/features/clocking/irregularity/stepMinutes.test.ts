import { stepMinutes } from './stepMinutes';

it.each([
  [32, 1, [33, 35, 40, 45]],
  [30, 1, [31, 35]],
  [12, -1, [11, 10, 5, 5]],
  [0, -1, [0, 0]],
] as const)('from %d, holding %d counts %j', (start, direction, expected) => {
  let minutes: number = start;
  const counted = expected.map(
    (_, place) => (minutes = stepMinutes(minutes, direction, place > 0)),
  );
  expect(counted).toEqual(expected);
});
