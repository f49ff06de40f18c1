/*
 * Fetches the URL of an attachment to a candidate's application. The hook reads the current group,
 * joins it with the candidate id, and gives the pair to the client both as params for requests and
 * as the source of its keys.
 */
import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { useGroupId } from '@/model/organisation/useGroupId';
import { remember } from '@/model/remember';
import { applicationEndpoints } from './endpoints';

const applicationsKeys = remember((groupId: string, candidateId: string) => {
  const base = `/v1/groups/${groupId}/${candidateId}/applications`;
  return {
    // Both ids are part of the key, so two attachments of one application never share a key.
    getAttachmentUrl: (applicationId: string, attachmentId: string) =>
      `${base}/${applicationId}/attachments/${attachmentId}/url`,
  };
});

type Params = { groupId: string; candidateId: string };

/** The applications of one candidate. */
export class CandidateApplicationsApi extends Api<Params, ReturnType<typeof applicationsKeys>> {
  get baseUrl(): string {
    const { groupId, candidateId } = this.params;
    return `${this.apiUrl}/v1/groups/${groupId}/candidates/${candidateId}/applications`;
  }

  getAttachmentUrl(applicationId: string, attachmentId: string): Promise<string> {
    // The client's own params supply the group and candidate; the call adds the other two ids.
    const params = { ...this.params, applicationId, attachmentId };
    return this.send(applicationEndpoints.getAttachmentUrl, { params });
  }
}

export function useCandidateApplicationsApi(candidateId: string): CandidateApplicationsApi {
  const groupId = useGroupId();
  // Must be built from the same two ids as the params below, or the keys would name another
  // candidate than the requests do.
  const keys = applicationsKeys(groupId, candidateId);
  return useApi(CandidateApplicationsApi, { groupId, candidateId }, keys);
}
