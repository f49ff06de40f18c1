export type Language = 'en' | 'fr' | 'es';
export type Texts = Record<Language, string>;

/** The language of an `Accept-Language` header, whatever follows the first tag. */
export function languageOf(header = ''): Language {
  const code = header.slice(0, 2).toLowerCase();
  return code === 'fr' || code === 'es' ? code : 'en';
}
