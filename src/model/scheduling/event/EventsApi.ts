/*
 * Gathers the calls about shifts and their swaps for one group. Most members bind an endpoint
 * through the inherited `operation`; the handwritten ones first choose an endpoint or map the
 * answer before handing it on. Components get an instance from the hook at the end.
 */
import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { type FindEventsToSwapQuery, swapEndpoints } from '../invitation/endpoints';
import { eventEndpoints, type GetClosestEventInRecurrenceRequest } from './endpoints';
import { eventsRelationsMapper } from './eventsRelationsMapper';

export class EventsApi extends Api<InGroup> {
  getById = this.operation(eventEndpoints.getById);
  getAll = this.operation(eventEndpoints.getAll);
  getQualifications = this.operation(eventEndpoints.getQualifications);
  getByStats = this.operation(eventEndpoints.getByStats);
  getByStatsPast = this.operation(eventEndpoints.getByStatsPast);
  getExpireSoon = this.operation(eventEndpoints.getExpireSoon);
  getMissingQualifications = this.operation(eventEndpoints.getMissingQualifications);
  getClosestEventInRecurrence = async ({
    recurringId,
    eventId,
    from,
  }: GetClosestEventInRecurrenceRequest) => {
    // Without the fallback, `String` would send an absent `from` as the word "undefined".
    const query = { from: String(from ?? '') };
    // The series wins when both ids are given; `eventId` is looked at when there is no
    // `recurringId`.
    if (recurringId)
      return this.send(eventEndpoints.getClosestInRecurrence, { params: { recurringId }, query });
    if (eventId) return this.send(eventEndpoints.getClosest, { params: { eventId }, query });
    // The function is async, so callers see a rejected promise, not a synchronous throw.
    throw new Error(
      'At least one of the following parameters must be provided: recurringId, eventId',
    );
  };
  answerSwap = this.operation(swapEndpoints.answer);
  /** The shifts that the member could take in exchange. */
  findAvailableEvents = async (eventId: string, query: FindEventsToSwapQuery) =>
    eventsRelationsMapper.mapEventsWithRelations(
      await this.send(swapEndpoints.findAvailableEvents, { params: { eventId }, query }),
    );
  createSwap = this.operation(swapEndpoints.create);
}

export const useEventsApi = () => useGroupApi(EventsApi);
