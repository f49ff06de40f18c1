import { DateTime } from 'luxon';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import type { MemberInfo } from '@/model/organisation/members/MemberInfo';
import { wallClockIn } from '@/model/time/wallClock';
import { DatePicker } from '@/ui/controls/DatePicker';
import { ProfileFieldRow } from '../../fields/ProfileFieldRow';
import { useInfoField } from './useMemberInfo';

interface Props {
  memberInfo: MemberInfo;
  disabled: boolean;
}

const toBody = ({ birthdayAt = 0 }: Pick<MemberInfo, 'birthdayAt'>) => ({
  birthdayAt,
  birthday: wallClockIn(DateTime.fromMillis(birthdayAt, { zone: 'utc' }), 'local').toISO() ?? '',
});

/** The same day wherever somebody looks at it: stored in UTC, and picked by the device's calendar. */
export function BirthdayRow({ memberInfo, disabled }: Props) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const { open, isSaving, dialog } = useInfoField(memberInfo, 'birthdayAt', toBody);
  const { birthday } = memberInfo;
  return (
    <>
      <ProfileFieldRow
        title={t('settings:birthdayAt')}
        value={birthday && formatDate(birthday)}
        placeholder={t('notDefined')}
        disabled={disabled}
        isSaving={isSaving}
        onPress={open}
      />
      <DatePicker
        isVisible={dialog.visible}
        date={birthday && wallClockIn(birthday, 'local').toJSDate()}
        onConfirm={(date) => {
          // The phone's own picker is gone by now.
          dialog.onDismiss();
          void dialog.onEditValue(wallClockIn(DateTime.fromJSDate(date), 'utc').toMillis());
        }}
        onCancel={dialog.onDismiss}
      />
    </>
  );
}
