import { relationsOf } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { eventsRelationsMapper } from '@/model/scheduling/event/eventsRelationsMapper';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';

/** The shift as the latest list has it. */
export function findListedEvent(eventId: string): ScheduleEventWithRelations | undefined {
  const lists = [eventsService.getAll.key(), keyOf(eventEndpoints.getByStats)]
    .flatMap((queryKey) => queryClient.getQueryCache().findAll({ queryKey }))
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
