type Key = string | number;

export type ById<T> = Readonly<Record<string, T>>;

/**
 * The items by the value of one field, or by what a function gives for them; the last one wins. An answer
 * may lack the list. The index inherits nothing, so that an unknown id never finds anything.
 */
export function mapBy<T extends object>(
  items: readonly T[] | null | undefined,
  key: keyof T | ((item: T) => Key),
): Record<string, T> {
  return mapByWithValue(items, (item) => [
    typeof key === 'function' ? key(item) : String(item[key]),
    item,
  ]);
}

/** An index of the pairs of key and value that the mapper gives for the items. */
export function mapByWithValue<T, V>(
  items: readonly T[] | null | undefined,
  mapper: (item: T) => readonly [Key, V],
): Record<string, V> {
  const index = Object.create(null) as Record<string, V>;
  for (const item of items ?? []) {
    const [key, value] = mapper(item);
    index[key] = value;
  }
  return index;
}

/** The items by what they have in common, in the order in which that first occurs. */
export function groupBy<T>(items: readonly T[], keyOf: (item: T) => string): Map<string, T[]> {
  const groups = new Map<string, T[]>();
  for (const item of items) {
    const key = keyOf(item);
    const group = groups.get(key);
    if (group) group.push(item);
    else groups.set(key, [item]);
  }
  return groups;
}

/** The ids that are not among the others. */
export function without(ids: readonly string[], others: readonly string[]): string[] {
  const left = new Set(others);
  return ids.filter((id) => !left.has(id));
}

type Lists = readonly (readonly { _id: string }[] | undefined)[];
type Indexes<L extends Lists> = {
  [Place in keyof L]: L[Place] extends readonly (infer T)[] | undefined ? ById<T> : never;
};

/** An index by id for each of the lists. */
export const indexById = <L extends Lists>(...lists: L): Indexes<L> =>
  lists.map((list) => mapBy(list, '_id')) as unknown as Indexes<L>;

export const findById = <T>(
  index: ById<T> | undefined,
  id: string | null | undefined,
): T | undefined => (id ? index?.[id] : undefined);

/** The records of the ids, in their order; an id without a record is passed over. Nothing without ids. */
export function pickByIds<T>(
  index: ById<T>,
  ids: readonly string[] | null | undefined,
): T[] | undefined {
  return ids?.flatMap((id) => index[id] ?? []);
}

/** One place for each id, in their order; it stays empty where an id has no record. */
export const matchIds = <T>(
  index: ById<T>,
  ids: readonly string[] | null | undefined,
): (T | undefined)[] => ids?.map((id) => index[id]) ?? [];
