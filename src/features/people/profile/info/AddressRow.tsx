import { useTranslation } from '@/i18n/useTranslation';
import type { MemberInfo } from '@/model/organisation/members/MemberInfo';
import { ProfileFieldRow } from '../../fields/ProfileFieldRow';
import { addressLines, EditAddressDialog } from './EditAddressDialog';
import { useInfoField } from './useMemberInfo';

interface Props {
  memberInfo?: MemberInfo;
  disabled: boolean;
}

export function AddressRow({ memberInfo, disabled }: Props) {
  const { t } = useTranslation();
  const { open, dialog } = useInfoField(memberInfo, 'homeAddress', { lines: addressLines });
  const parts = addressLines.flatMap((line) => memberInfo?.homeAddress?.[line] || []);
  return (
    <>
      <ProfileFieldRow
        title={t('settings:homeAddress')}
        value={parts.join(', ')}
        placeholder={t('notDefined')}
        disabled={disabled}
        onPress={open}
      />
      <EditAddressDialog {...dialog} title={t('settings:editHomeAddress')} />
    </>
  );
}
