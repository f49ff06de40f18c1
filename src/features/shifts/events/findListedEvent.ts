import type { QueryClient } from '@tanstack/react-query';
import { mapWholeEvents } from '@/model/scheduling/event/eventsService';
import { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { eventsByStatsKey, scheduleKey } from './eventKeys';

/** The shift as the latest list has it. */
export function findListedEvent(
  client: QueryClient,
  groupId: string,
  eventId: string,
): ScheduleEventWithRelations | undefined {
  const kinds: unknown[] = [eventsByStatsKey, scheduleKey(groupId)];
  const lists = client
    .getQueryCache()
    .findAll({ predicate: ({ queryKey: [kind] }) => kinds.includes(kind) })
    .sort((one, other) => other.state.dataUpdatedAt - one.state.dataUpdatedAt);
  for (const { state } of lists) {
    const answer = state.data as GetEventResponse | undefined;
    const event = answer?.events.find(({ _id }) => _id === eventId);
    if (answer && event)
      return mapWholeEvents(Object.assign(new GetEventResponse(), answer, { events: [event] }))[0];
  }
  return undefined;
}
