import { makeSearchable } from './makeSearchable';

/** The value at a dotted path, or nothing as soon as a step is missing. */
export const getInObject = (record: unknown, path: string): unknown =>
  path
    .split('.')
    .reduce<unknown>((value, key) => (value as Record<string, unknown> | null)?.[key], record);

/** The items that hold the text at one of the paths. */
export function searchData<T>(items: readonly T[], paths: readonly string[], query: string): T[] {
  const searched = makeSearchable(query);
  return items.filter((item) =>
    paths.some((path) => {
      const value = getInObject(item, path);
      if (typeof value === 'string') return makeSearchable(value).includes(searched);
      return typeof value === 'number' && String(value).includes(searched);
    }),
  );
}

/** Sorts the list itself by the value at a path, downwards with -1. */
export const sortData = <T>(items: T[], path: string, direction: 1 | -1 = 1): T[] =>
  items.sort((a, b) => direction * compare(getInObject(a, path), getInObject(b, path)));

function compare(a: unknown, b: unknown): number {
  if (typeof a === 'string' && typeof b === 'string') return a.localeCompare(b);
  return Number((a as number) > (b as number)) - Number((a as number) < (b as number));
}
