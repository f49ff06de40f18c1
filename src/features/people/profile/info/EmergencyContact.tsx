import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { MemberInfo } from '@/model/organisation/members/MemberInfo';
import { RowGroup } from '@/ui/layout/RowGroup';
import { EditPhoneDialog } from '../../fields/EditPhoneDialog';
import { EditTextDialog } from '../../fields/EditTextDialog';
import { ProfileFieldRow } from '../../fields/ProfileFieldRow';
import { useInfoField } from './useMemberInfo';

interface Props {
  memberInfo?: MemberInfo;
  disabled: boolean;
  rank: 'primary' | 'secondary';
}

/** Whom to call when something has happened to the member. */
export function EmergencyContact({ memberInfo, disabled, rank }: Props) {
  const { t } = useTranslation();
  const { formatPhoneNumber } = useLocalization();
  const name = useInfoField(memberInfo, `${rank}EmergencyContactName`);
  const phone = useInfoField(memberInfo, `${rank}EmergencyContactPhone`);
  const note = useInfoField(memberInfo, `${rank}EmergencyContactNote`);
  const number = memberInfo?.[`${rank}EmergencyContactPhone`];
  const row = (title: string, { open }: typeof name, value?: string) => (
    <ProfileFieldRow
      title={title}
      value={value}
      placeholder={t('notDefined')}
      disabled={disabled}
      onPress={open}
    />
  );
  return (
    <>
      <RowGroup title={t(`settings:${rank}EmergencyContact`)}>
        {row(t('settings:emergencyContactName'), name, memberInfo?.[`${rank}EmergencyContactName`])}
        {row(t('settings:emergencyContactPhone'), phone, number && formatPhoneNumber(number))}
        {row(t('settings:emergencyContactNote'), note, memberInfo?.[`${rank}EmergencyContactNote`])}
      </RowGroup>
      <EditTextDialog
        {...name.dialog}
        title={t('settings:editName')}
        textAffix={t('settings:emergencyContactName')}
      />
      <EditPhoneDialog {...phone.dialog} title={t('settings:editPhone')} asTyped />
      <EditTextDialog
        {...note.dialog}
        title={t('settings:editNote')}
        textAffix={t('settings:emergencyContactNote')}
        multiline
      />
    </>
  );
}
