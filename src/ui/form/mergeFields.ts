import { isSameValue } from './isSameValue';
import { addTry } from './saveChanges';

interface Merging<Entry, Fields> {
  wanted: Fields;
  /** The record as it was when the form opened; the same object with each try. */
  shown: Entry;
  now: Entry;
  /** What the form would say of a record. */
  read: (entry: Entry) => Fields;
  /** Half of one change and half of another would say what nobody wanted. */
  inseparable?: readonly (keyof Fields)[];
}

/**
 * The fields of a form over what others have made of the record since it was `shown`: nothing where both
 * have changed the same.
 */
export function mergeFields<Entry extends object, Fields extends object>({
  wanted,
  shown,
  now,
  read,
  inseparable = [],
}: Merging<Entry, Fields>): Fields | undefined {
  const [before, current] = [read(shown), read(now)];
  const former = addTry(shown, wanted);
  const merged = { ...wanted };
  const others = (Object.keys(wanted) as (keyof Fields)[]).filter(
    (name) => !inseparable.includes(name),
  );
  for (const names of [inseparable, ...others.map((name) => [name])]) {
    const differ = (a: Fields, b: Fields) => names.some((name) => !isSameValue(a[name], b[name]));
    const isKnown = [before, ...former].some((one) => !differ(current, one));
    if (isKnown) continue;
    if (differ(wanted, before) && differ(wanted, current)) return undefined;
    for (const name of names) merged[name] = current[name];
  }
  return merged;
}
