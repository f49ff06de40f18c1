import { keysOfEvent } from '@/features/shifts/events/eventKeys';
import { useGroupId } from '@/model/organisation/useGroupId';
import { useWrite } from '@/http/useWrite';
import { clockingService } from '../clockingService';

/**
 * Starts a break, or ends the one that runs. The service tells the two apart by what it knows: `onSettled`
 * hears of every end, also one without an answer, after which nobody may press again before it has been asked.
 */
export function useBreak(eventId: string, onSettled: () => void) {
  const groupId = useGroupId();
  return useWrite({
    write: (isPaying: boolean) =>
      clockingService.breakIn(eventId, Date.now(), isPaying).finally(onSettled),
    invalidates: keysOfEvent(eventId, groupId),
  });
}
