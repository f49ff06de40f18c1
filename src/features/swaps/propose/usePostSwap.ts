import { keysOfEvent } from '@/features/shifts/events/eventKeys';
import { eventQuery } from '@/features/shifts/events/eventQuery';
import { useAnnounceShift } from '@/features/shifts/events/useAnnounceShift';
import { queryClient } from '@/http/queryClient';
import type { SwapEventsRequest } from '@/model/scheduling/invitation/endpoints';
import { useWrite } from '@/http/useWrite';
import { swapService } from './swapService';

/** Asks for the exchange of a shift. */
export function usePostSwap(eventId: string, onDone: () => void) {
  const announceShift = useAnnounceShift();
  const { run, isRunning } = useWrite({
    write: async (request: SwapEventsRequest) => {
      await swapService.postSwap(eventId, request);
      return true;
    },
    findAnswer: async () => {
      const { events } = await queryClient.fetchQuery(eventQuery(eventId));
      return events.some(({ request }) => request?.isSwap && !request.isRefused) || undefined;
    },
    invalidates: keysOfEvent(eventId),
    onDone() {
      void announceShift(eventId);
      onDone();
    },
  });
  return { postSwap: run, isPosting: isRunning };
}
