/** Texts by language code, as the service sends them. */
export type LocalizedNames = Record<string, string>;

/**
 * The text in the given language, else in the first preferred one that has a text, else in English, else any.
 * An empty text counts as missing; without any text the answer is "".
 */
export function getLocalizedName(
  names: LocalizedNames | null | undefined,
  language: string,
  preferredLocales: readonly string[] = [],
): string {
  if (!names) return '';
  if (names[language]) return names[language];
  for (const locale of [...preferredLocales, 'en']) if (names[locale]) return names[locale];
  return Object.values(names).find(Boolean) ?? '';
}
