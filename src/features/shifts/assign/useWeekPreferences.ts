/*
 * Reads the availabilities of the given members for the week in which a shift starts. The start is
 * read in the shift's zone, the company's group finds the beginning of that week, and both ends go
 * into the request as well as its key.
 */
import { keepPreviousData } from '@tanstack/react-query';
import { seldomChanges } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import { availabilityEndpoints } from '@/model/scheduling/availability/endpoints';
import type { ShiftOptions } from '@/model/scheduling/invitation/endpoints';
import { readInstant } from '@/model/time/instants';

/** How much the members would like to work in the week of the shift, by their ids. */
export function useWeekPreferences(shift: ShiftOptions, memberIds: readonly string[]) {
  const { getScheduleAvailabilities } = useAvailabilitiesApi();
  const group = useCurrentGroup();
  const start = group?.startOfWeekFromDateTime(readInstant(shift.startsAt, shift.timeZone));
  // Six days on, then to the end of that day: a week from Monday 00:00 ends on Sunday at
  // 23:59:59.999. Without a group both ends are 0.
  const week = {
    fromDate: start?.toMillis() ?? 0,
    toDate: start?.plus({ days: 6 }).endOf('day').toMillis() ?? 0,
  };
  // The ids are joined in their order, so the same members in another order make another key.
  const { data, isLoading } = useRead({
    queryKey: keyOf(availabilityEndpoints.getScheduleAvailabilities, week, memberIds.join()),
    queryFn: () =>
      getScheduleAvailabilities({
        ...week,
        forMemberIds: [...memberIds],
        timeZone: shift.timeZone,
        includeRelationships: false,
      }),
    enabled: memberIds.length > 0,
    placeholderData: keepPreviousData,
    // A large company's are a megabyte.
    ...seldomChanges,
  });
  return { preferences: data, isLoadingPreferences: isLoading };
}
