import { Api } from '@/core/http/Api';
import { useApi } from '@/core/http/useApi';
import type { GetApplicableQualificationsResponse } from '@/model/organisation/qualifications/endpoints';
import { useGroupId } from '@/model/organisation/useGroupId';
import { remember } from '@/model/remember';
import { eventEndpoints, type GetEventsByStatsRequest, type GetEventsRequest } from './endpoints';
import type { GetEventResponse } from './GetEventResponse';

const eventsKeys = remember((groupId: string) => ({ getAll: `/v1/groups/${groupId}/events/get` }));

export class EventsApi extends Api<{ groupId: string }, ReturnType<typeof eventsKeys>> {
  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/events`;
  }

  getAll(body: GetEventsRequest): Promise<GetEventResponse> {
    return this.send(eventEndpoints.getAll, { params: this.params, body });
  }
  getQualifications(eventId: string): Promise<GetApplicableQualificationsResponse> {
    return this.send(eventEndpoints.getQualifications, { params: { ...this.params, eventId } });
  }
  getMissingQualifications(body: GetEventsByStatsRequest): Promise<GetEventResponse> {
    return this.send(eventEndpoints.getMissingQualifications, { params: this.params, body });
  }
}

export function useEventsApi(): EventsApi {
  const groupId = useGroupId();
  return useApi(EventsApi, { groupId }, eventsKeys(groupId));
}
