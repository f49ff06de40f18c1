import { keyOf } from '@/http/reading';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { eventsService } from '@/model/scheduling/event/eventsService';

/** One shift with all that belongs to it. */
export const eventQuery = (eventId: string) => ({
  queryKey: keyOf(eventEndpoints.getById, eventId),
  queryFn: () => eventsService.get(eventId, true),
  retry: false,
});
