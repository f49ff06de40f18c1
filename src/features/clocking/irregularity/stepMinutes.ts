const STEP = 5;

/** A press counts one minute; while the button is held, whole steps are taken. Nothing is below 0. */
export function stepMinutes(minutes: number, direction: 1 | -1, isHeld: boolean): number {
  if (!isHeld) return Math.max(0, minutes + direction);
  if (direction > 0) return (Math.floor(minutes / STEP) + 1) * STEP;
  return minutes > STEP ? (Math.ceil(minutes / STEP) - 1) * STEP : minutes;
}
