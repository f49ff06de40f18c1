import { useState } from 'react';
import { useRead } from '@/http/useRead';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import { NUMBER_OF_MILLISECONDS_PER_DAY as DAY } from '@/model/time/units';
import { useCurrentAvailability } from '../useCurrentAvailability';
import { listUpcoming } from './listUpcoming';

/** What waits for a manager may have begun long ago. */
const EARLIER = 365 * DAY;

/** What counts for a member now, and what is still to come. */
export function useMemberAvailabilities({ memberId }: { memberId: string }) {
  const { getDates, getWeekDays } = useAvailabilitiesApi();
  // It stays while the screen lives, and with it what the answers are kept under.
  const [now] = useState(Date.now);
  const { currentAvailability: memberAvailability, read } = useCurrentAvailability(memberId);
  const forMemberIds = [memberId];
  const { data: weeklies, error: upcomingError } = useRead({
    ...getWeekDays.query({ from: now - EARLIER, forMemberIds, includeRelationships: true }),
    enabled: !!memberId,
    whileFocused: true,
  });
  const { data: dates, ...readDates } = useRead({
    ...getDates.query({ from: now, forMemberIds }),
    enabled: !!memberId,
    whileFocused: true,
  });
  return {
    /** Null when none was ever recorded, absent until that is known. */
    memberAvailability,
    read,
    dayAvailabilities: listUpcoming(weeklies ?? [], now),
    upcomingError,
    /** In the order in which they begin; absent until they are known. */
    dateAvailabilities: dates && [...dates.availabilities].sort((a, b) => a.fromDate - b.fromDate),
    leaveRequests: dates?.leaveRequests ?? [],
    readDates,
  };
}
