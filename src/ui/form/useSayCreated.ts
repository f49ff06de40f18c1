import type { DateTime } from 'luxon';
import { useDialogsContext } from '@/http/DialogsContext';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/formatting/useLocalization';

/** Says that something is there as the person has created it before they went on with its form, then opens it. */
export function useSayCreated() {
  const { t } = useTranslation();
  const { alert } = useDialogsContext();
  const { formatDateAndTime } = useLocalization();
  const name = useCurrentMember()?.fullName;
  return (at: DateTime, open: () => void) =>
    alert(open, {
      message: t('event:detail.createdBy', { name, date: formatDateAndTime(at) }),
      variant: 'warning',
    });
}
