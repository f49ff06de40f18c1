/*
 * Picks the query for the kind of availability and reduces its answer to a plain list.
 */
import { useRead } from '@/http/useRead';
import { useIsPlanner } from '@/model/account/SessionContext';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';

/** The shifts at odds with a change: for those who plan shifts. */
export function useAvailabilityEventsToReassign(
  availabilityId: string,
  availabilityType: AvailabilityType,
) {
  const api = useAvailabilitiesApi();
  const { data } = useRead({
    ...(availabilityType === AvailabilityType.DateAvailability
      ? api.getDateAvailabilityImpacted.query(availabilityId)
      : api.getWeekDayAvailabilityImpacted.query(availabilityId)),
    enabled: useIsPlanner(),
  });
  // The list is empty while loading, after a failure and for those who are no planners, so callers
  // can't tell these apart from having no conflicts.
  return { eventsToReassign: data?.events ?? [] };
}
