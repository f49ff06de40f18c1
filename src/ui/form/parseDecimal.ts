import { i18n, type Language } from '@/i18n/i18n';

/** Thousands in groups. In French only blanks stand between them: a point begins the decimals. */
const grouped: Partial<Record<Language, RegExp>> = {
  en: /^[+-]?[1-9]\d*(,\d{3})+$/,
  es: /^[+-]?[1-9]\d*(\.\d{3})+$/,
};

/** The first number in what somebody has typed: "17,5 $/h", "1 000,50" or "1,000.50". */
export function parseDecimal(text: string): number | null {
  const joined = text.replace(/(\d)\s+(?=\d)/g, '$1');
  const [found] = /[+-]?[.,]?\d[\d.,]*/.exec(joined) ?? [];
  if (!found) return null;
  const mark = Math.max(found.lastIndexOf(','), found.lastIndexOf('.'));
  const hasBoth = found.includes(',') && found.includes('.');
  // With both signs the last one is the decimal separator, otherwise the first, unless it groups thousands.
  if (hasBoth)
    return parseFloat(`${found.slice(0, mark).replace(/[.,]/g, '')}.${found.slice(mark + 1)}`);
  const isGrouped = grouped[i18n.language]?.test(found);
  return parseFloat(isGrouped ? found.replace(/[.,]/g, '') : found.replace(',', '.'));
}
