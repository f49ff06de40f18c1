import { keepPreviousData } from '@tanstack/react-query';
import { useRead } from '@/http/useRead';
import type { FindEventsToSwapQuery } from '@/model/scheduling/invitation/endpoints';
import { swapService } from './swapService';

/** The colleagues' shifts that could be had in exchange for one, as the search narrows them. */
export function useEventsToSwap({
  eventId,
  q,
  fromDate,
  toDate,
}: FindEventsToSwapQuery & { eventId: string }) {
  const { data: eventsToSwap, ...read } = useRead({
    queryKey: ['events-to-swap', eventId, q, fromDate, toDate],
    queryFn: () => swapService.getEventsToSwap(eventId, { q, fromDate, toDate }),
    // What was found last stays until the next answer.
    placeholderData: keepPreviousData,
  });
  return { eventsToSwap, read };
}
