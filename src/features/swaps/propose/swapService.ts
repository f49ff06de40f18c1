import { reading } from '@/http/reading';
import { operation } from '@/http/service';
import { eventsRelationsMapper } from '@/model/scheduling/event/eventsRelationsMapper';
import type { FindEventsToSwapQuery } from '@/model/scheduling/invitation/endpoints';
import { swapEndpoints } from '@/model/scheduling/invitation/endpoints';

const findAvailableEvents = operation(swapEndpoints.findAvailableEvents);

/** Asking colleagues for one of their shifts in exchange for one's own. */
export const swapService = {
  getEventsToSwap: reading(
    swapEndpoints.findAvailableEvents,
    async (eventId: string, query: FindEventsToSwapQuery) =>
      eventsRelationsMapper.mapEventsWithRelations(await findAvailableEvents(eventId, query)),
  ),
  postSwap: operation(swapEndpoints.create),
};
