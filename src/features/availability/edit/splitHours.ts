export const QUARTERS = [0, 0.25, 0.5, 0.75];

/** The whole hours, and the quarter that is nearest to the rest; of two the smaller. */
export function splitHours(value: number) {
  const hours = Math.floor(value);
  const rest = value - hours;
  const quarter = QUARTERS.reduce((best, one) =>
    Math.abs(one - rest) < Math.abs(best - rest) ? one : best,
  );
  return { hours, quarter };
}
