type WithId = { _id: string };

const without = <T extends WithId>(records: readonly T[], others: readonly WithId[]) =>
  records.filter(({ _id }) => !others.some((other) => other._id === _id));

/**
 * The tasks or qualifications of a shift that has moved: what applies to it now, after what it had though
 * it did not apply before, which was chosen by hand.
 */
export const moveApplicable = <T extends WithId>(
  stored: readonly T[],
  before: readonly WithId[] = [],
  now: readonly T[] = [],
): T[] => [...without(stored, [...before, ...now]), ...now];
