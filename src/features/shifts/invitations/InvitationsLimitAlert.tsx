import { useTranslation } from '@/i18n/useTranslation';
import type { InvitationLimits } from '@/model/scheduling/invitation/MemberAffinity';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { Text } from '@/ui/Text';

interface Props {
  limit?: InvitationLimits;
  invitationCount: number;
}

/** Says that not everybody who was chosen will be invited. */
export function InvitationsLimitAlert({ limit, invitationCount }: Props) {
  const { t } = useTranslation();
  if (!limit || invitationCount < limit.invitationsLimit) return null;
  return (
    <AlertBanner>
      <Text>{t('event:manageShift.invitationLimitAlert', { limit: limit.invitationsLimit })}</Text>
    </AlertBanner>
  );
}
