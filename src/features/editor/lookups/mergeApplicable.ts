type WithId = { _id: string };

const without = <T extends WithId>(records: readonly T[], others: readonly WithId[]) =>
  records.filter(({ _id }) => !others.some((other) => other._id === _id));

/**
 * Keeps a shift's tasks or qualifications in step with what the service finds right for it. What a
 * stored shift has beyond that was chosen by hand and stays; for a shift that has not changed nothing does.
 */
export function createMerge<T extends WithId>() {
  let own: T[] | undefined;
  return (held: T[], applicable: readonly T[], isUnchanged: boolean): T[] => {
    const isFirst = !own;
    own ??= without(held, applicable);
    return isFirst && isUnchanged ? held : [...without(own, applicable), ...applicable];
  };
}
