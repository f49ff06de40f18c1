import { useTranslation } from '@/i18n/useTranslation';
import { PermissionCode } from '@/model/account/PermissionRole';
import { useMemberRight } from '@/session/company/useMemberRight';
import { Banner } from '@/ui/display/Banner';
import { useAvailabilityBanner } from '../useAvailabilityBanner';

interface Props {
  memberId?: string;
  teamIds?: string[];
}

/** Tells whoever does not manage the member that a manager will have to agree. */
export function ApprovalNotice({ memberId, teamIds }: Props) {
  const { t } = useTranslation();
  const may = useMemberRight({ teamIds });
  const { banner } = useAvailabilityBanner({ memberId });
  if (!banner?.availabilityApproval || may(PermissionCode.EDIT)) return null;
  return <Banner>{t('availability:approval')}</Banner>;
}
