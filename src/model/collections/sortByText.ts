/** The items in the order in which people of the language list the texts; no text comes first. */
export function sortByText<T>(
  items: readonly T[],
  textOf: (item: T) => string | undefined,
  language: string,
): T[] {
  const { compare } = new Intl.Collator(language);
  return items
    .map((item) => ({ item, text: textOf(item) ?? '' }))
    .sort((a, b) => compare(a.text, b.text))
    .map(({ item }) => item);
}
