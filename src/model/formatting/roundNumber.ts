/** Moves the decimal point in the number's text, where 1.005 is exact. */
function movePoint(value: number, digits: number): number {
  const [mantissa, exponent = 0] = String(value).split('e');
  return Number(`${mantissa}e${Number(exponent) + digits}`);
}

/** Rounds as people do on paper, halves up: 1.005 to two decimals is 1.01. */
export function roundNumber(value: number, decimals = 0): number {
  return movePoint(Math.round(movePoint(value, decimals)), -decimals);
}
