/**
 * Tells the premiums of one shift apart: by their id, and those that were made for it alone, which have
 * none, by their place among themselves.
 */
export function keyPremiums<P extends { _id?: string }>(
  premiums: readonly P[] = [],
): [key: string, premium: P][] {
  let place = 0;
  return premiums.map((premium) => [premium._id ?? `#${place++}`, premium]);
}
