import type { DateTime } from 'luxon';
import type { Json } from '@/http/Json';
import { staysFresh } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import { availabilityEndpoints } from '@/model/scheduling/availability/endpoints';
import type { ScheduleAvailabilityTimeFrame } from '@/model/scheduling/availability/scheduleAvailability';
import { remember } from '@/model/remember';

/** One week is like another: days that are alike share their frames, and are not drawn anew in the next month. */
const share = remember(
  (frames: string) => JSON.parse(frames) as Json<ScheduleAvailabilityTimeFrame>[],
);

function useMonth(
  memberId: string,
  month: DateTime,
  options: { enabled?: boolean; staleTime?: number } = {},
) {
  const { getDates, getScheduleAvailabilities } = useAvailabilitiesApi();
  const from = month.toMillis();
  const to = month.endOf('month').toMillis();
  const forMemberIds = [memberId];

  const frames = useRead({
    queryKey: keyOf(availabilityEndpoints.getScheduleAvailabilities, memberId, from),
    queryFn: async () => {
      const answer = await getScheduleAvailabilities({
        fromDate: from,
        toDate: to,
        forMemberIds,
        timeZone: month.zoneName ?? 'utc',
        includeRelationships: false,
      });
      const days = Object.entries(answer[memberId]?.days ?? {});
      return Object.fromEntries(days.map(([day, found]) => [day, share(JSON.stringify(found))]));
    },
    whileFocused: true,
    ...options,
  });
  const exceptionDays = useRead({
    queryKey: keyOf(availabilityEndpoints.getDates, memberId, from),
    queryFn: async () => {
      const { availabilities } = await getDates({ from, to, forMemberIds });
      return availabilities.map(({ fromDateDateTime }) => fromDateDateTime.toISODate());
    },
    whileFocused: true,
    ...options,
  });
  return { frames, exceptionDays };
}

/** When a member can work on the days of a month, which is given by its start. */
export function useMonthAvailability(memberId: string, month: DateTime) {
  const { frames, exceptionDays } = useMonth(memberId, month);
  // They are there already when somebody turns to them.
  const neighbour = { enabled: !!frames.data, ...staysFresh };
  useMonth(memberId, month.minus({ months: 1 }), neighbour);
  useMonth(memberId, month.plus({ months: 1 }), neighbour);

  const missing = [frames, exceptionDays].filter(({ data }) => !data);
  const error = missing.find((read) => read.error)?.error;
  return {
    /** Absent until they are known. */
    framesOn: ({ ordinal }: DateTime) => frames.data && (frames.data[ordinal] ?? []),
    startsException: (day: DateTime) => !!exceptionDays.data?.includes(day.toISODate()),
    /** Why something of this month could not be had. */
    failure: error && {
      error,
      refresh: async () => {
        await Promise.all(missing.map((read) => read.refresh()));
      },
    },
  };
}
