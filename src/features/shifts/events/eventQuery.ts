import { eventsService } from '@/model/scheduling/event/eventsService';

/** One shift with all that belongs to it. */
export const eventQuery = (eventId: string) => ({
  queryKey: ['event', eventId],
  queryFn: () => eventsService.get(eventId, true),
  retry: false,
});
