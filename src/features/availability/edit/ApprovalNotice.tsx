import { useTranslation } from '@/i18n/useTranslation';
import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import { usePermissions } from '@/session/company/usePermissions';
import { Banner } from '@/ui/display/Banner';
import { useAvailabilityBanner } from '../useAvailabilityBanner';

interface Props {
  memberId?: string;
  teamIds?: string[];
}

/** Tells whoever does not manage the member that a manager will have to agree. */
export function ApprovalNotice({ memberId, teamIds }: Props) {
  const { t } = useTranslation();
  const { getHasPermission } = usePermissions();
  const { banner } = useAvailabilityBanner({ memberId });
  const { EDIT } = PermissionCode;
  if (!banner?.availabilityApproval) return null;
  if (getHasPermission(EDIT, ResourceTypeCode.MEMBER, undefined, teamIds)) return null;
  return <Banner>{t('availability:approval')}</Banner>;
}
