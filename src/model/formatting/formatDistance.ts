/*
 * Writes a distance in metres or kilometres, with unit texts from the caller and the decimal sign
 * of the language.
 */
import { remember } from '@/model/remember';
import { numberLocale } from './formatMoney';

const kilometres = remember(
  (language: string) => new Intl.NumberFormat(numberLocale(language), { maximumFractionDigits: 1 }),
);

/** Whole metres, from 1000 on kilometres with one decimal. */
export function formatDistance(
  metres: number,
  language: string,
  tokens: { km: string; m: string },
): string {
  // Rounding comes before the comparison, so 999.5 becomes "1 km" and not "1000 m".
  const whole = Math.round(metres);
  return whole < 1000
    ? `${whole} ${tokens.m}`
    : `${kilometres(language).format(whole / 1000)} ${tokens.km}`;
}
