import { remember } from '@/model/remember';

export type CurrencyDisplay = 'symbol' | 'narrowSymbol' | 'code' | 'name';

/** Numbers are written as in Canada, whatever the language. */
export const numberLocale = (language: string): string => `${language.toLowerCase()}-CA`;

const moneyFormat = remember(
  (language: string, digits: number, currency: string, currencyDisplay: CurrencyDisplay) =>
    new Intl.NumberFormat(numberLocale(language), {
      style: 'currency',
      currency,
      currencyDisplay,
      // Two digits are what most currencies have; those that have none keep to that.
      ...(digits !== 2 && { minimumFractionDigits: 0, maximumFractionDigits: digits }),
    }),
);

export const formatMoney = (
  value: number,
  language: string,
  digits = 2,
  currency = 'CAD',
  display: CurrencyDisplay = 'symbol',
): string => {
  const text = moneyFormat(language, digits, currency, display).format(value);
  // "$ CA", or "CAD" in Spanish, is the Canadian dollar where several dollars are known; here there is one.
  return display === 'symbol' ? text.replace(/\sCA(?![A-Za-z])/, '').replace('CAD', '$') : text;
};

/** Whole amounts go without decimals. */
export const formatCurrencyShort = (value: number, language: string): string =>
  formatMoney(value, language, Number.isInteger(value) ? 0 : 2);
