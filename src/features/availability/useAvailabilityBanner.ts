import { useRead } from '@/http/useRead';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';

/** Until when a member may change an availability, and whether a manager has to approve it. */
export function useAvailabilityBanner({ memberId = '' }: { memberId?: string }) {
  const api = useAvailabilitiesApi();
  const { data: banner, ...read } = useRead({
    ...api.queries.getBanner(memberId),
    enabled: !!memberId,
    whileFocused: true,
  });
  return { banner, read };
}
