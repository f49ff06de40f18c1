import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useInvitationsApi } from '@/model/scheduling/invitation/InvitationsApi';

/** The rules by which the company finds people for its shifts. */
export function useInvitationRules() {
  const { keys, getAllRules } = useInvitationsApi();
  const { data, isLoading } = useRead({
    queryKey: [keys.getAllRules],
    queryFn: () => getAllRules(),
    ...seldomChanges,
  });
  return { invitationRules: data ?? [], isLoadingInvitationRules: isLoading };
}
