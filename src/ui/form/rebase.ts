import { isSameText } from './isSameText';
import { isSameValue } from './isSameValue';

type Keyed = string | { _id: string };

/** Whether each item can be told apart from the others, whatever else it says. */
const isKeyed = (value: unknown): value is Keyed[] =>
  Array.isArray(value) &&
  value.every((item: unknown) =>
    typeof item === 'object' ? !!item && '_id' in item : typeof item === 'string',
  );

const idsOf = (list: readonly Keyed[]) =>
  list.map((item) => (typeof item === 'string' ? item : item._id));

/** Records in a list may come in another order, or with more or less of what they say: there only counts which they are. */
function isSame(a: unknown, b: unknown): boolean {
  if (typeof a === 'string' && typeof b === 'string') return isSameText(a, b);
  return isKeyed(a) && isKeyed(b)
    ? isSameValue(idsOf(a).sort(), idsOf(b).sort())
    : isSameValue(a, b);
}

/** Whether the other says everything that `one` does. */
export const isSaidIn = <Values extends object>(one: Partial<Values>, other: Values): boolean =>
  (Object.keys(one) as (keyof Values)[]).every((name) => isSame(one[name], other[name]));

/** The present list with what the person has added and taken away. One that others have emptied is no such list. */
function mergeLists(typed: unknown, known: readonly unknown[], now: unknown) {
  if (!isKeyed(typed) || !known.every(isKeyed) || !isKeyed(now) || !now.length) return undefined;
  const isIn = (list: readonly Keyed[]) => {
    const ids = new Set(idsOf(list));
    return (item: Keyed) => ids.has(typeof item === 'string' ? item : item._id);
  };
  const [isTyped, isThere, ...wereThere] = [typed, now, ...known].map(isIn);
  return [
    ...now.filter((item) => isTyped?.(item) || !wereThere.some((was) => was(item))),
    ...typed.filter((item) => !isThere?.(item) && !wereThere.every((was) => was(item))),
  ];
}

interface Versions<Values> {
  /** What somebody has made of the values. */
  typed: Values;
  /**
   * What they began with, and then whatever they have typed before a press without an answer or been shown.
   * Not what was sent: that may hold what others have done, which the person has never seen.
   */
  known: readonly [seen: Values, ...later: Values[]];
  now: Values;
  /** Whoever changes one of these decides on all: half of one change and half of another is what nobody wanted. */
  together?: readonly (keyof Values)[];
}

/**
 * Lays what somebody has changed over what others have made of the record meanwhile. `theirs` holds what was
 * changed on both sides, as it is now.
 */
export function rebase<Values extends object>({
  typed,
  known,
  now,
  together = [],
}: Versions<Values>): { values: Values; theirs?: Partial<Values> } {
  const values = { ...typed };
  const theirs: Partial<Values> = {};
  const all = Object.keys(now) as (keyof Values)[];
  const apart = all.filter((name) => !together.includes(name));
  for (const names of [together, ...apart.map((name) => [name])]) {
    const touched = names.filter((name) => !known.every((one) => isSame(typed[name], one[name])));
    // Where all that somebody wants is so already, perhaps by an earlier press, they follow in the rest.
    const isContested = touched.some((name) => !isSame(typed[name], now[name]));
    for (const name of names) {
      const before = known.map((one) => one[name]);
      if ([typed[name], ...before].some((value) => isSame(value, now[name]))) continue;
      const merged =
        isContested && names !== together && mergeLists(typed[name], before, now[name]);
      if (merged) values[name] = merged as Values[typeof name];
      else (isContested ? theirs : values)[name] = now[name];
    }
  }
  return { values, theirs: Object.keys(theirs).length ? theirs : undefined };
}
