export type Language = 'en' | 'fr' | 'es';
export type Texts = Record<Language, string>;

/** A name that is the same everywhere is given once. */
export const texts = (en: string, fr = en, es = en): Texts => ({ en, fr, es });

/** The language of an `Accept-Language` header, whatever follows the first tag. */
export function languageOf(header = ''): Language {
  const code = header.slice(0, 2).toLowerCase();
  return code === 'fr' || code === 'es' ? code : 'en';
}
