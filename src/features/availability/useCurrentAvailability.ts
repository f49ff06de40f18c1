import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { useMembersAvailabilitiesApi } from '@/model/scheduling/availability/MembersAvailabilitiesApi';
import { memberAvailabilityEndpoints } from '@/model/scheduling/availability/endpoints';

/** The weekly availability in force: null when none was ever recorded, absent until that is known. */
export function useCurrentAvailability(memberId: string) {
  const { getWeekDays } = useMembersAvailabilitiesApi(memberId);
  const { data: currentAvailability, ...read } = useRead({
    queryKey: keyOf(memberAvailabilityEndpoints.getWeekDays, memberId),
    queryFn: () => getWeekDays(),
    enabled: !!memberId,
    whileFocused: true,
    retry: false,
  });
  return { currentAvailability, read };
}
