import type { EventAnswer } from '@/model/scheduling/event/EventAnswer';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';

/** A colleague would give the shift, or gives it already. */
export const isOffered = ({ isInterested, isSelected }: EventAnswer): boolean =>
  isInterested || isSelected;

/**
 * The colleagues' shifts in a request for a swap: all that the member has asked for or, once somebody has
 * been asked, those whose answers are meant. They stand in the order of the request.
 */
export function findSwapShifts(
  { request, linkedEvents = [] }: ScheduleEventWithRelations,
  isMeant?: (answer: EventAnswer) => boolean,
): ScheduleEventWithRelations[] {
  const swapEventIds = request?.swapEventIds ?? [];
  const place = (id: string) => swapEventIds.indexOf(id);
  const ids = isMeant
    ? (request?.answers ?? [])
        .filter(isMeant)
        .flatMap(({ eventId }) => eventId ?? [])
        .sort((one, other) => place(one) - place(other))
    : swapEventIds;
  return ids.flatMap((id) => linkedEvents.find(({ _id }) => _id === id) ?? []);
}
