/*
 * Fetches the people who applied for one shift. The hook takes the group from its context and the
 * shift from its argument, and both the request and the key are made from that pair.
 */
import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { useGroupId } from '@/model/organisation/useGroupId';
import { remember } from '@/model/remember';
import { applicationEndpoints } from './endpoints';
import type { GetCandidateApplicationsResponse } from './MarketApplication';

/**
 * The key holds both ids, so the lists of two shifts stay apart.
 */
const eventsCandidatesKeys = remember((groupId: string, eventId: string) => ({
  get: `/v1/groups/${groupId}/events/${eventId}/candidates`,
}));

type Params = { groupId: string; eventId: string };

/** Who applied for one shift. */
export class EventsCandidatesApi extends Api<Params, ReturnType<typeof eventsCandidatesKeys>> {
  get baseUrl(): string {
    const { groupId, eventId } = this.params;
    return `${this.apiUrl}/v1/groups/${groupId}/events/${eventId}/candidates`;
  }

  /**
   * Both applications and included are optional in the answer, so callers must handle their
   * absence.
   */
  get(): Promise<GetCandidateApplicationsResponse> {
    return this.send(applicationEndpoints.getCandidatesOfEvent, { params: this.params });
  }
}

export function useEventsCandidatesApi(eventId: string): EventsCandidatesApi {
  const groupId = useGroupId();
  return useApi(EventsCandidatesApi, { groupId, eventId }, eventsCandidatesKeys(groupId, eventId));
}
