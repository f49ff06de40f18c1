import type { EventPremium } from '../clocking/EventPremium';

type Told = Pick<EventPremium, '_id' | 'names' | 'calculationType' | 'calculationAmount'>;

/**
 * Tells the premiums of one shift apart: by their id, and those that were made for it alone, which have
 * none, by what they say. Only exact twins are counted.
 */
export function keyPremiums<P extends Told>(
  premiums: readonly P[] = [],
): [key: string, premium: P][] {
  const count = new Map<string, number>();
  return premiums.map((premium) => {
    const { _id, names, calculationType, calculationAmount } = premium;
    const text = _id ?? JSON.stringify([names, calculationType, calculationAmount]);
    const place = count.get(text) ?? 0;
    count.set(text, place + 1);
    return [place ? `${text} ${place}` : text, premium];
  });
}
