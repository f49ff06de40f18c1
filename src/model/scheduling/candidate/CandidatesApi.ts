import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { useGroupId } from '@/model/organisation/useGroupId';
import { remember } from '@/model/remember';
import { appendFile } from '@/platform/appendFile';
import type { PickedFile } from '@/platform/filePicker';
import type { GetCandidateResponse, GetCandidatesResponse } from './CandidateDetail';
import {
  type CandidateChanges,
  candidateEndpoints,
  type GetCandidatesRequest,
  type RecruitmentStepOption,
} from './endpoints';

const candidatesKeys = remember((groupId: string) => {
  const base = `/v1/groups/${groupId}/candidates`;
  return {
    get: base,
    getById: (candidateId: string) => `${base}/${candidateId}`,
    getRecruitmentSteps: `${base}/steps`,
  };
});

export class CandidatesApi extends Api<{ groupId: string }, ReturnType<typeof candidatesKeys>> {
  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/candidates`;
  }

  get(body: GetCandidatesRequest): Promise<GetCandidatesResponse> {
    return this.send(candidateEndpoints.get, { params: this.params, body });
  }
  getById(candidateId: string): Promise<GetCandidateResponse> {
    return this.send(candidateEndpoints.getById, { params: { ...this.params, candidateId } });
  }
  updateCandidate(candidateId: string, changes: CandidateChanges): Promise<unknown> {
    const params = { ...this.params, candidateId };
    return this.send(candidateEndpoints.updateCandidate, { params, body: { ...changes } });
  }
  getRecruitmentSteps(): Promise<{ steps: RecruitmentStepOption[] }> {
    return this.send(candidateEndpoints.getRecruitmentSteps, { params: this.params });
  }
  addManagerAttachment(candidateId: string, file?: PickedFile): Promise<unknown> {
    const body = new FormData();
    if (file) appendFile(body, 'file', file);
    const params = { ...this.params, candidateId };
    return this.send(candidateEndpoints.addManagerAttachment, { params, body });
  }
  getManagerAttachmentUrl(candidateId: string, attachmentId: string): Promise<string> {
    const params = { ...this.params, candidateId, attachmentId };
    return this.send(candidateEndpoints.getManagerAttachmentUrl, { params });
  }
  deleteManagerAttachment(candidateId: string, attachmentId: string): Promise<unknown> {
    const params = { ...this.params, candidateId, attachmentId };
    return this.send(candidateEndpoints.deleteManagerAttachment, { params });
  }
  addManagerNote(candidateId: string, note: string): Promise<unknown> {
    const params = { ...this.params, candidateId };
    return this.send(candidateEndpoints.addManagerNote, { params, body: { note } });
  }
  deleteManagerNote(candidateId: string, noteId: string): Promise<unknown> {
    const params = { ...this.params, candidateId, noteId };
    return this.send(candidateEndpoints.deleteManagerNote, { params });
  }
}

export function useCandidatesApi(): CandidatesApi {
  const groupId = useGroupId();
  return useApi(CandidatesApi, { groupId }, candidatesKeys(groupId));
}
