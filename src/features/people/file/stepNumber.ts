export type Direction = 'up' | 'down';
export type Limits = { minValue: number; maxValue: number };

const STRIDE = 5;

/** The number after one press, or after a moment of holding the button: then it goes by fives. */
export function stepNumber(
  value: number,
  direction: Direction,
  isHeld: boolean,
  { minValue, maxValue }: Limits,
): number {
  const sign = direction === 'up' ? 1 : -1;
  const farthest = value + sign * (isHeld ? STRIDE : 1);
  // Held, it stops at the last five before the limit.
  const isBeyond =
    farthest > maxValue || farthest < minValue || (isHeld && direction === 'down' && farthest <= 0);
  if (isBeyond) return value;
  if (!isHeld) return farthest;
  const strides = value / STRIDE;
  return STRIDE * (direction === 'up' ? Math.floor(strides) + 1 : Math.ceil(strides) - 1);
}
