import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useInvitationsApi } from '@/model/scheduling/invitation/InvitationsApi';

/** How the company invites its people to a shift. */
export function useInvitationRule(ruleId = '') {
  const { getRule } = useInvitationsApi();
  const { data: invitationRule } = useRead({
    ...getRule.query(ruleId),
    ...seldomChanges,
    enabled: !!ruleId,
  });
  return { invitationRule };
}
