import { useCloseAfterAlert } from '@/features/shifts/events/useCloseAfterAlert';
import { useEvent } from '@/features/shifts/events/useEvent';
import { useLeaveDecided } from '@/features/shifts/events/useLeaveDecided';
import type { EventRequest } from '@/model/scheduling/event/EventRequest';

/** The shift that somebody would swap, while there is something to decide. */
export function useSwapRequest(eventId: string, isOpen: (request: EventRequest) => boolean) {
  const { event, answeredAt, error, refreshEvent } = useEvent({
    eventId,
    // What is remembered from before may not know of the request yet.
    staleTime: 0,
    onError: useCloseAfterAlert(),
  });
  const isDecided = !event?.request?.isSwap || !isOpen(event.request);
  useLeaveDecided({ eventId, answeredAt, isDecided });
  return { event: answeredAt && !isDecided ? event : undefined, error, refresh: refreshEvent };
}
