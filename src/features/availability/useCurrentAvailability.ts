import { useRead } from '@/http/useRead';
import { useMembersAvailabilitiesApi } from '@/model/scheduling/availability/MembersAvailabilitiesApi';

/** The weekly availability in force: null when none was ever recorded, absent until that is known. */
export function useCurrentAvailability(memberId: string) {
  const { data: currentAvailability, ...read } = useRead({
    ...useMembersAvailabilitiesApi(memberId).queries.getWeekDays(),
    enabled: !!memberId,
    whileFocused: true,
    retry: false,
  });
  return { currentAvailability, read };
}
