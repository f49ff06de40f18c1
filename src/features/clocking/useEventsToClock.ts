import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { eventsRelationsMapper } from '@/model/scheduling/event/eventsRelationsMapper';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { useAppState } from '@/ui/useAppState';

export const eventsToClockKey = keyOf(clockingEndpoints.getEventsToClock);

async function getEventsToClock() {
  const answer = await eventsService.getToClock();
  const { events, nextEvents = [], firstEventToClockId, timer, uiState } = answer;
  const relations = eventsRelationsMapper.indexRelations(answer);
  const eventsToClock = [...events, ...nextEvents].map((event) =>
    eventsRelationsMapper.mapEventWithRelations(event, relations),
  );
  const eventToClock = eventsToClock.find(({ _id }) => _id === firstEventToClockId);
  return { eventsToClock, eventToClock, firstEventToClockId, timer, uiState };
}

/** The member's shifts to clock; the first is what the timer and the punches are about. */
export function useEventsToClock() {
  const read = useRead({
    queryKey: eventsToClockKey,
    queryFn: getEventsToClock,
    enabled: useAppState() === 'active',
  });
  return {
    ...read.data,
    read,
    isLoadingEventsToClock: !read.data,
    refreshEventsToClock: read.refresh,
  };
}
