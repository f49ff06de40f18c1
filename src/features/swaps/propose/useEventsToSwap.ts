import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { listFound, useRead } from '@/http/useRead';
import type { FindEventsToSwapQuery } from '@/model/scheduling/invitation/endpoints';
import { swapService } from './swapService';

/**
 * The colleagues' shifts that could be had in exchange for one, as the search narrows them. What is ticked
 * stays among them, whatever is searched.
 */
export function useEventsToSwap(
  eventId: string,
  filters: FindEventsToSwapQuery,
  tickedIds: readonly string[],
) {
  const { data: found, ...read } = useRead({
    ...swapService.getEventsToSwap.query(eventId, filters),
    // What was found last stays until the next answer.
    placeholderData: keepPreviousData,
  });
  const [shown, setShown] = useState({ found, events: found });
  if (found !== shown.found) {
    const isLeftOut = (id: string) => !found?.some(({ _id }) => _id === id);
    const ticked = shown.events?.filter(({ _id }) => tickedIds.includes(_id) && isLeftOut(_id));
    // A search that fails forgets none of them.
    setShown({ found, events: found ? [...found, ...(ticked ?? [])] : shown.events });
  }
  return { eventsToSwap: listFound(found && shown.events, read), read };
}
