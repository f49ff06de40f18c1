/*
 * Turns the figures of a budget into text. `getFormattedValue` writes one number in the unit of
 * the budget, while `describePeriod` picks the sentence and leaves the numbers to the `write` that
 * its caller hands in.
 */
import type { createLocalization } from '@/model/formatting/createLocalization';
import { formatHours } from '@/model/formatting/formatHours';
import { roundNumber } from '@/model/formatting/roundNumber';
import { i18n } from '@/i18n/i18n';
import { type BudgetPeriod, BudgetType } from '@/model/scheduling/budget/ValidateBudget';

const { t } = i18n;

type FormatMoney = ReturnType<typeof createLocalization>['formatMoney'];

/** A budget's figure in its unit. */
export function getFormattedValue(
  formatMoney: FormatMoney,
  value: number,
  type: BudgetType,
): string {
  switch (type) {
    case BudgetType.AMOUNT:
      // Without a minus before nothing.
      return formatMoney(roundNumber(value, 2), 2);
    case BudgetType.HOUR:
      return formatHours(value, 1);
    default:
      return i18n.writeNumber(Number(value), 2);
  }
}

/** What a week leaves of a budget, with the shift if that makes a difference. */
export function describePeriod(
  period: BudgetPeriod,
  write: (value: number) => string,
  isEdited: boolean,
): string {
  const { remaining, remainingWD, remainingWithShifts } = period;
  // The shift changes nothing here, so the sentence is about drafts at most: 12 remaining and 8
  // with drafts gives "12h remaining (8h) with drafts", and equal figures drop the brackets.
  if (!period.hasDifferentWithShiftsValue) {
    const left = `${write(remaining)} ${t('event:impactedBudgetDetails.remaining')}`;
    return remaining === remainingWD
      ? left
      : `${left} (${write(remainingWD)}) ${t('event:impactedBudgetDetails.withDrafts')}`;
  }
  // Completes the translation keys below, so both endings must exist for each of the two
  // sentences.
  const action = isEdited ? 'Edit' : 'Create';
  // The sentence already says that the budget is exceeded, so the figure loses its minus: -3.25 is
  // written as 3.3h.
  return period.willExceedBudget
    ? t(`event:impactedBudgetDetails.exceedWithShifts${action}`, {
        value: write(Math.abs(remainingWithShifts)),
      })
    : `${write(remainingWithShifts)} ${t(`event:impactedBudgetDetails.remainingWithShifts${action}`)}`;
}
