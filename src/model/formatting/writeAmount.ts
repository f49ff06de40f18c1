import { i18n } from '@/i18n/i18n';

/** As people type an amount: "12.50", "12". */
export const writeAmount = (value: number): string =>
  i18n.writeNumber(value).replace(/[.,]\d$/, (tenths) => `${tenths}0`);
