import { isSameValue } from './isSameValue';

/**
 * The fields of a form over what others have made of the record since it was `shown`: nothing where both
 * have changed the same. Of fields that are `inseparable`, half of one change and half of another would
 * say what nobody wanted.
 */
export function mergeFields<Fields extends object>(
  wanted: Fields,
  shown: Fields,
  now: Fields,
  inseparable: readonly (keyof Fields)[] = [],
): Fields | undefined {
  const merged = { ...wanted };
  const others = (Object.keys(wanted) as (keyof Fields)[]).filter(
    (name) => !inseparable.includes(name),
  );
  for (const names of [inseparable, ...others.map((name) => [name])]) {
    const differ = (a: Fields, b: Fields) => names.some((name) => !isSameValue(a[name], b[name]));
    if (!differ(now, shown)) continue;
    if (differ(wanted, shown) && differ(wanted, now)) return undefined;
    for (const name of names) merged[name] = now[name];
  }
  return merged;
}
