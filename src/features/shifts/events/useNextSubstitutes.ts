import { useRead } from '@/http/useRead';
import { useInvitationsApi } from '@/model/scheduling/invitation/InvitationsApi';
import { INVITATIONS_NEXT_SUBS } from './eventKeys';

/** Who will be invited next to a shift, and how many may be. Without an id nothing is asked. */
export function useNextSubstitutes(eventId: string) {
  const { getNextSubstitutes } = useInvitationsApi();
  const { data, isLoading } = useRead({
    queryKey: [INVITATIONS_NEXT_SUBS, eventId],
    queryFn: () => getNextSubstitutes(eventId, true),
    enabled: !!eventId,
  });
  return { nextSubstitutes: data?.members ?? [], limits: data?.limits, isLoading };
}
