import { useRead } from '@/http/useRead';
import { useIsPlanner } from '@/model/account/SessionContext';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';
import { availabilityEventsKey } from './availabilityKeys';

/** The shifts at odds with a change: for those who plan shifts. */
export function useAvailabilityEventsToReassign(
  availabilityId: string,
  availabilityType: AvailabilityType,
) {
  const api = useAvailabilitiesApi();
  const { data } = useRead({
    queryKey: [availabilityEventsKey, availabilityId],
    queryFn: () =>
      availabilityType === AvailabilityType.DateAvailability
        ? api.getDateAvailabilityImpacted(availabilityId)
        : api.getWeekDayAvailabilityImpacted(availabilityId),
    enabled: useIsPlanner(),
  });
  return { eventsToReassign: data?.events ?? [] };
}
