import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { applicationEndpoints } from './endpoints';

/** The applications of one candidate. */
export class CandidateApplicationsApi extends Api<InGroup & { candidateId: string }> {
  keys = {
    getAttachmentUrl: (applicationId: string, attachmentId: string) =>
      this.keyOf(applicationEndpoints.getAttachmentUrl, applicationId, attachmentId),
  };

  getAttachmentUrl = this.operation(applicationEndpoints.getAttachmentUrl);
}

/** Who applied for one shift. */
export class EventsCandidatesApi extends Api<InGroup & { eventId: string }> {
  keys = { get: this.keyOf(applicationEndpoints.getCandidatesOfEvent) };

  get = this.operation(applicationEndpoints.getCandidatesOfEvent);
}

export const useCandidateApplicationsApi = (candidateId: string) =>
  useGroupApi(CandidateApplicationsApi, { candidateId });
export const useEventsCandidatesApi = (eventId: string) =>
  useGroupApi(EventsCandidatesApi, { eventId });
