import type { createLocalization } from '@/model/organisation/formatting/createLocalization';
import { roundNumber } from '@/model/organisation/roundNumber';
import { i18n } from '@/i18n/i18n';
import { BudgetType } from '@/model/scheduling/budget/ValidateBudget';

type FormatMoney = ReturnType<typeof createLocalization>['formatMoney'];

/** A budget's figure in its unit. */
export function getFormattedValue(
  formatMoney: FormatMoney,
  value: number,
  type: BudgetType,
): string {
  switch (type) {
    case BudgetType.AMOUNT:
      return formatMoney(value, 2);
    case BudgetType.HOUR:
      return `${roundNumber(value, 1)}${i18n.t('formats.duration.tokens.hour')}`;
    default:
      return Number(value).toFixed(2);
  }
}
