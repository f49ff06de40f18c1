import { HttpError } from '@/http/HttpError';
import { queryClient } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { writeQuietly } from '@/http/writeQuietly';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { EventText } from '@/model/scheduling/event/EventText';
import { listKeys } from './eventKeys';

/** One shift with all that belongs to it. Whoever has loaded it has seen it. */
export const eventQuery = (eventId: string) => ({
  queryKey: keyOf(eventEndpoints.getById, eventId),
  queryFn: async () => {
    const answer = await eventsService.get(eventId, true);
    const isNew = answer.events[0]?.uiProperties?.text === EventText.NEW_EVENT;
    void writeQuietly(eventsService.seen([eventId]), isNew ? listKeys : []);
    return answer;
  },
  retry: false,
});

/** The shift as the service has it now, if it still does. An answer that is on its way may know less, or never come. */
export async function findShift(eventId: string) {
  const query = eventQuery(eventId);
  void queryClient.cancelQueries({ queryKey: query.queryKey }, { revert: false, silent: true });
  return (await queryClient.fetchQuery(query)).events[0];
}

/** The same for whoever cannot go on without it. */
export async function loadShift(eventId: string) {
  const event = await findShift(eventId);
  if (!event) throw new HttpError('', 404, {});
  return event;
}
