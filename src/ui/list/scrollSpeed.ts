/** Pixels a millisecond: faster than anybody looks at a row. */
const FAST = 1;
const MOMENT = 100;

let last = { y: 0, time: 0 };
let fastUntil = 0;

/** Lists tell where they have been scrolled to. */
export function followScroll(y: number): void {
  const time = performance.now();
  if (Math.abs(y - last.y) > FAST * (time - last.time)) fastUntil = time + MOMENT;
  last = { y, time };
}

/** Resolves once rows no longer fly past; what is fetched for them only then is seldom for nothing. */
export async function untilRowsStay(): Promise<void> {
  while (performance.now() < fastUntil) await new Promise((resolve) => setTimeout(resolve, MOMENT));
}
