/** The records that the ids stand for, in the order of the records. */
export function withIds<T extends { _id: string }>(
  records: readonly T[],
  ids: readonly string[] = [],
): T[] {
  const wanted = new Set(ids);
  return records.filter(({ _id }) => wanted.has(_id));
}
