import { useTranslation } from '@/i18n/useTranslation';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { ValuesToCome } from '../../fields/ProfileFieldRow';
import { ProfileSection } from '../../fields/ProfileSection';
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
      <ProfileSection title={title}>
        <NotLoaded {...read} />
      </ProfileSection>
    );
  const ofInfo = { memberInfo, disabled: !canEditInfo };
  return (
    <ValuesToCome value={!memberInfo}>
      <ProfileSection title={title}>
        <GenderRow disabled={!canEditInfo} />
        <AddressRow {...ofInfo} />
        <BirthdayRow {...ofInfo} />
      </ProfileSection>
      <EmergencyContact {...ofInfo} rank="primary" />
      <EmergencyContact {...ofInfo} rank="secondary" />
    </ValuesToCome>
  );
}
