import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { DatePicker } from '@/ui/controls/DatePicker';
import { ProfileFieldRow } from '../fields/ProfileFieldRow';
import { useMemberField } from '../fields/useEditInPlace';
import { useMemberContext } from '../MemberContext';

export function HiringDateRow() {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const { hiringDateDateTime: hiredAt } = useMemberContext().member;
  const { open, isSaving, dialog } = useMemberField('hiringDate');
  return (
    <>
      <ProfileFieldRow
        title={t('settings:hiringDate')}
        value={hiredAt && formatDate(hiredAt)}
        placeholder="-"
        isSaving={isSaving}
        onPress={open}
      />
      <DatePicker
        isVisible={dialog.visible}
        date={hiredAt?.toJSDate()}
        onConfirm={(date) => {
          // The phone's own picker is gone by now.
          dialog.onDismiss();
          void dialog.onEditValue(date.getTime());
        }}
        onCancel={dialog.onDismiss}
      />
    </>
  );
}
