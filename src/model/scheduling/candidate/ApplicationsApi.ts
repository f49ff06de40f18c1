/*
 * Three clients for job applications, each tied to a group and to either one candidate or one
 * shift. The hooks take the candidate or event id and useGroupApi adds the group, so the ids are
 * fixed when the client is made and not repeated in each call.
 */
import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { applicationEndpoints } from './endpoints';

export class CandidateApplicationsApi extends Api<InGroup & { candidateId: string }> {
  get = this.operation(applicationEndpoints.getOfCandidate);
  getAttachmentUrl = this.operation(applicationEndpoints.getAttachmentUrl);
}

/** The applications for one shift. */
export class EventsApplicationsApi extends Api<InGroup & { eventId: string }> {
  get = this.operation(applicationEndpoints.getOfEvent);
  /**
   * Has its own endpoint because the attachment is reached here through the shift, with no
   * candidate id among the client's params.
   */
  getAttachmentUrl = this.operation(applicationEndpoints.getAttachmentUrlOfEvent);
}

/** Who applied for one shift. */
export class EventsCandidatesApi extends Api<InGroup & { eventId: string }> {
  get = this.operation(applicationEndpoints.getCandidatesOfEvent);
}

export const useCandidateApplicationsApi = (candidateId: string) =>
  useGroupApi(CandidateApplicationsApi, { candidateId });
export const useEventsApplicationsApi = (eventId: string) =>
  useGroupApi(EventsApplicationsApi, { eventId });
export const useEventsCandidatesApi = (eventId: string) =>
  useGroupApi(EventsCandidatesApi, { eventId });
