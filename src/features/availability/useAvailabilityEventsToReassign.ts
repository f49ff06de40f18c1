import { useRead } from '@/http/useRead';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';
import { availabilityEventsKey } from './availabilityKeys';

/** The shifts at odds with a change: for those who plan shifts. */
export function useAvailabilityEventsToReassign(
  availabilityId: string,
  availabilityType: AvailabilityType,
) {
  const api = useAvailabilitiesApi();
  const viewer = useCurrentMember();
  const { data, ...read } = useRead({
    queryKey: [availabilityEventsKey, availabilityId],
    queryFn: () =>
      availabilityType === AvailabilityType.DateAvailability
        ? api.getDateAvailabilityImpacted(availabilityId)
        : api.getWeekDayAvailabilityImpacted(availabilityId),
    enabled: !!viewer && (viewer.isAdmin || viewer.isManager),
  });
  return { eventsToReassign: data?.events ?? [], read };
}
