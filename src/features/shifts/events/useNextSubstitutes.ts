import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { invitationEndpoints } from '@/model/scheduling/invitation/endpoints';
import { useInvitationsApi } from '@/model/scheduling/invitation/InvitationsApi';

/** Who will be invited next to a shift, and how many may be. Without an id nothing is asked. */
export function useNextSubstitutes(eventId: string) {
  const { getNextSubstitutes } = useInvitationsApi();
  const { data, isLoading } = useRead({
    queryKey: keyOf(invitationEndpoints.getNextSubstitutes, eventId),
    queryFn: () => getNextSubstitutes(eventId, true),
    enabled: !!eventId,
  });
  return { nextSubstitutes: data?.members ?? [], limits: data?.limits, isLoading };
}
