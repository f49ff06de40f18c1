import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { roundNumber } from '@/model/formatting/roundNumber';
import { LeaveRequestBankUnit } from '@/model/scheduling/leave/LeaveRequestType';

/** In place of an amount that is not there yet. */
export const UNKNOWN = '–';

/** Writes an amount of leave in the unit of its kind. */
export function useLeaveAmount() {
  const { t } = useTranslation();
  const { formatMoney } = useLocalization();
  return (
    amount: number | null | undefined,
    unit?: LeaveRequestBankUnit,
    none = t('notDefined'),
  ): string => {
    if (amount == null) return none;
    if (unit === LeaveRequestBankUnit.DOLLARS) return formatMoney(amount, 2);
    const isInDays = unit === LeaveRequestBankUnit.DAYS;
    return t(isInDays ? 'formats.date.days' : 'formats.date.hours', {
      count: roundNumber(amount, 2),
    });
  };
}
