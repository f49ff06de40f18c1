import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import { availabilityEndpoints } from '@/model/scheduling/availability/endpoints';

/** Until when a member may change an availability, and whether a manager has to approve it. */
export function useAvailabilityBanner({ memberId = '' }: { memberId?: string }) {
  const api = useAvailabilitiesApi();
  const { data: banner, ...read } = useRead({
    queryKey: keyOf(availabilityEndpoints.getBanner, memberId),
    queryFn: () => api.getBanner(memberId),
    enabled: !!memberId,
    whileFocused: true,
  });
  return { banner, read };
}
