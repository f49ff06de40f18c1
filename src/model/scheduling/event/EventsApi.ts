import { Api } from '@/http/Api';
import { queryFactory } from '@/http/queryFactory';
import { useApi } from '@/http/useApi';
import type { GetApplicableQualificationsResponse } from '@/model/organisation/qualifications/endpoints';
import { useGroupId } from '@/model/organisation/useGroupId';
import { remember } from '@/model/remember';
import type { FilterPayload } from '../FilterPayload';
import {
  type AnswerSwapRequest,
  type FindEventsToSwapQuery,
  type SwapEventsRequest,
  swapEndpoints,
} from '../invitation/endpoints';
import {
  eventEndpoints,
  type GetEventQuery,
  type GetEventsByStatsRequest,
  type GetEventsRequest,
} from './endpoints';
import { eventsRelationsMapper } from './eventsRelationsMapper';
import type { GetEventResponse } from './GetEventResponse';
import type { ScheduleEvent } from './ScheduleEvent';
import type { ScheduleEventWithRelations } from './ScheduleEventWithRelations';

const eventsKeys = remember((groupId: string) => {
  const base = `/v1/groups/${groupId}/events`;
  return {
    getAll: `${base}/get`,
    getByStats: `${base}/stats/get`,
    getByStatsPast: `${base}/stats/past/get`,
    getExpireSoon: `${base}/expire/get`,
    getById: (eventId: string) => `${base}/${eventId}`,
    findAvailableEvents: (eventId: string) => `${base}/${eventId}/swap`,
    createSwap: (eventId: string) => `${base}/${eventId}/swap`,
    getQualifications: (eventId: string) => `${base}/${eventId}/qualifications`,
  };
});

export class EventsApi extends Api<{ groupId: string }, ReturnType<typeof eventsKeys>> {
  readonly queries = queryFactory('events', {
    getById: (eventId: string, query: GetEventQuery) => ({
      queryKey: [eventId],
      queryFn: () => this.getById(eventId, query),
    }),
  });

  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/events`;
  }

  getById(eventId: string, query: GetEventQuery): Promise<GetEventResponse> {
    return this.send(eventEndpoints.getById, { params: { ...this.params, eventId }, query });
  }
  getAll(body: GetEventsRequest): Promise<GetEventResponse> {
    return this.send(eventEndpoints.getAll, { params: this.params, body });
  }
  getQualifications(eventId: string): Promise<GetApplicableQualificationsResponse> {
    return this.send(eventEndpoints.getQualifications, { params: { ...this.params, eventId } });
  }
  getByStats(body: GetEventsByStatsRequest): Promise<GetEventResponse> {
    return this.send(eventEndpoints.getByStats, { params: this.params, body });
  }
  getByStatsPast(body: GetEventsByStatsRequest): Promise<GetEventResponse> {
    return this.send(eventEndpoints.getByStatsPast, { params: this.params, body });
  }
  getExpireSoon(
    body: FilterPayload & { fromDate: number; toDate: number },
  ): Promise<GetEventResponse> {
    return this.send(eventEndpoints.getExpireSoon, { params: this.params, body });
  }
  getMissingQualifications(body: GetEventsByStatsRequest): Promise<GetEventResponse> {
    return this.send(eventEndpoints.getMissingQualifications, { params: this.params, body });
  }
  answerSwap(eventId: string, body: AnswerSwapRequest): Promise<ScheduleEvent> {
    return this.send(swapEndpoints.answer, { params: { ...this.params, eventId }, body });
  }
  /** The shifts that the member could take in exchange. */
  async findAvailableEvents(
    eventId: string,
    query: FindEventsToSwapQuery,
  ): Promise<ScheduleEventWithRelations[]> {
    const params = { ...this.params, eventId };
    return eventsRelationsMapper.mapEventsWithRelations(
      await this.send(swapEndpoints.findAvailableEvents, { params, query }),
    );
  }
  createSwap(eventId: string, body: SwapEventsRequest): Promise<unknown> {
    return this.send(swapEndpoints.create, { params: { ...this.params, eventId }, body });
  }
}

export function useEventsApi(): EventsApi {
  const groupId = useGroupId();
  return useApi(EventsApi, { groupId }, eventsKeys(groupId));
}
