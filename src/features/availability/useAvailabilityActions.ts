/*
 * Binds an availability's id to the calls that approve, decline or delete it, in one hook for
 * exceptions and one for weekly availabilities. Nothing is sent until a returned function is
 * called, and each hands back the result of its call to the API.
 */
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';

/**
 * Only declining takes an argument, and the reason travels as an object.
 */
type Refusal = { reason: string };

/** What becomes of an exception; a screen hands each to `useWrite` with `keysOfAvailability`. */
export function useDateAvailabilityActions(availabilityId: string) {
  const api = useAvailabilitiesApi();
  return {
    approveDateAvailability: () => api.approveDateAvailabilitiesRequest(availabilityId),
    declineDateAvailability: ({ reason }: Refusal) =>
      api.declineDateAvailabilitiesRequest(availabilityId, reason),
    deleteDateAvailability: () => api.deleteDateAvailability(availabilityId),
  };
}

/** The same for a weekly availability. */
export function useWeekDayAvailabilityActions(availabilityId: string) {
  const api = useAvailabilitiesApi();
  return {
    approveWeekDayAvailability: () => api.approveWeekDayAvailabilityRequest(availabilityId),
    declineWeekDayAvailability: ({ reason }: Refusal) =>
      api.declineWeekDayAvailabilityRequest(availabilityId, reason),
    deleteWeekDayAvailability: () => api.deleteWeekDayAvailability(availabilityId),
  };
}
