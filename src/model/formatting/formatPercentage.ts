/*
 * Writes a ratio as a percentage in the language's own form; `digits` is only a maximum, so no
 * zeros are added.
 */
import { remember } from '@/model/remember';
import { numberLocale } from './formatMoney';

const percentFormat = remember(
  (language: string, digits: number) =>
    new Intl.NumberFormat(numberLocale(language), {
      style: 'percent',
      maximumFractionDigits: digits,
    }),
);

/** `formatPercentage(0.5, 'en')` is "50%". */
export const formatPercentage = (ratio: number, language: string, digits = 2): string =>
  percentFormat(language, digits).format(ratio);
