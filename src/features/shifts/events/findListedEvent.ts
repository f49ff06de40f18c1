import { relationsOf } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { eventsRelationsMapper } from '@/model/scheduling/event/eventsRelationsMapper';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { eventsByStatsKey, scheduleKey } from './eventKeys';

/** The shift as the latest list has it. */
export function findListedEvent(
  groupId: string,
  eventId: string,
): ScheduleEventWithRelations | undefined {
  const kinds: unknown[] = [eventsByStatsKey, scheduleKey(groupId)];
  const lists = queryClient
    .getQueryCache()
    .findAll({ predicate: ({ queryKey: [kind] }) => kinds.includes(kind) })
    .sort((one, other) => other.state.dataUpdatedAt - one.state.dataUpdatedAt);
  for (const { state } of lists) {
    const events = state.data as ScheduleEventWithRelations[] | undefined;
    const event = events?.find(({ _id }) => _id === eventId);
    const relations = event?.[relationsOf];
    if (relations)
      return eventsRelationsMapper.mapEventWithRelations(event, {
        ...relations,
        mapClockingRelations: true,
        mapRequestRelations: true,
      });
  }
  return undefined;
}
