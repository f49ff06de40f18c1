import { isNotFound } from '@/http/HttpError';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';
import type { DateAvailabilityWithRelations } from '@/model/scheduling/availability/DateAvailability';
import type { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import { availabilityEndpoints } from '@/model/scheduling/availability/endpoints';

/** A weekly availability or an exception, with its member. */
export type AnyAvailability = WeekDayAvailabilityWithRelations | DateAvailabilityWithRelations;

/** One of them by its id, asked for again each time that the screen comes to the front. */
export function useAvailability(availabilityId: string, availabilityType: AvailabilityType) {
  const api = useAvailabilitiesApi();
  const { data, ...read } = useRead<AnyAvailability>({
    ...(availabilityType === AvailabilityType.DateAvailability
      ? {
          queryKey: keyOf(availabilityEndpoints.getDateAvailability, availabilityId),
          queryFn: () => api.getDateAvailability(availabilityId),
        }
      : {
          queryKey: keyOf(availabilityEndpoints.getWeekDayAvailability, availabilityId),
          queryFn: () => api.getWeekDayAvailability(availabilityId),
        }),
    whileFocused: true,
  });
  // What was taken back meanwhile cannot be decided on any more.
  const availability = isNotFound(read.error) ? undefined : data;
  return { availability, isLoading: read.isLoading, read };
}
