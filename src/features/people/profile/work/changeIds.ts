type Identified = { _id: string };

/** The ids after a choice among some records: those that were not offered stay as they are. */
export function changeIds(
  ids: readonly string[],
  offered: readonly Identified[],
  ticked: readonly Identified[],
): string[] {
  const isTicked = new Set(ticked.map(({ _id }) => _id));
  const isDropped = new Set(offered.flatMap(({ _id }) => (isTicked.has(_id) ? [] : _id)));
  return [...new Set([...ids, ...isTicked])].filter((id) => !isDropped.has(id));
}
