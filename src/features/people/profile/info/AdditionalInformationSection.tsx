import { useTranslation } from '@/i18n/useTranslation';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { RowGroup } from '@/ui/layout/RowGroup';
import { ValuesToCome } from '../../fields/ProfileFieldRow';
import { useMemberContext } from '../../MemberContext';
import { useProfileRights } from '../useProfileRights';
import { AddressRow } from './AddressRow';
import { BirthdayRow } from './BirthdayRow';
import { EmergencyContact } from './EmergencyContact';
import { GenderRow } from './GenderRow';
import { useMemberInfo } from './useMemberInfo';

/** What the member and few others may know. */
export function AdditionalInformationSection() {
  const { t } = useTranslation();
  const { member } = useMemberContext();
  const { canViewInfo, canEditInfo } = useProfileRights();
  const { memberInfo, read } = useMemberInfo(member._id, { enabled: canViewInfo });
  if (!canViewInfo) return null;

  const title = t('settings:additionalInformation');
  if (!memberInfo && read.error)
    return (
      <RowGroup title={title}>
        <NotLoaded {...read} />
      </RowGroup>
    );
  const ofInfo = { memberInfo, disabled: !canEditInfo };
  return (
    <ValuesToCome value={!memberInfo}>
      <RowGroup title={title}>
        <GenderRow disabled={!canEditInfo} />
        <AddressRow {...ofInfo} />
        <BirthdayRow {...ofInfo} />
      </RowGroup>
      <EmergencyContact {...ofInfo} rank="primary" />
      <EmergencyContact {...ofInfo} rank="secondary" />
    </ValuesToCome>
  );
}
