/**
 * What is chosen once the options are known: the only one by itself; what is not among them goes if the
 * person has changed what they depend on.
 */
export function settleChoice(
  chosen: string | undefined,
  options: readonly { _id: string }[] | undefined,
  hasPicked: boolean,
): string | undefined {
  if (!options) return chosen;
  if (options.length === 1) return options[0]?._id;
  return hasPicked && !options.some(({ _id }) => _id === chosen) ? undefined : chosen;
}
