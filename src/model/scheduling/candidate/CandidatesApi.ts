/*
 * Offers the candidate endpoints as methods for the current group. Most map straight to an
 * endpoint; adding an attachment or a note goes through send, because the body has to be built
 * from the argument first.
 */
import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { appendFile } from '@/platform/appendFile';
import type { PickedFile } from '@/platform/filePicker';
import { candidateEndpoints } from './endpoints';

export class CandidatesApi extends Api<InGroup> {
  get = this.operation(candidateEndpoints.get);
  getById = this.operation(candidateEndpoints.getById);
  updateCandidate = this.operation(candidateEndpoints.updateCandidate);
  getRecruitmentSteps = this.operation(candidateEndpoints.getRecruitmentSteps);
  getCandidateInfo = this.operation(candidateEndpoints.getCandidateInfo);
  /**
   * The file goes out as a multipart form under the field name 'file'. Without a file the request
   * is still sent, with an empty form.
   */
  addManagerAttachment = (candidateId: string, file?: PickedFile) => {
    const body = new FormData();
    if (file) appendFile(body, 'file', file);
    return this.send(candidateEndpoints.addManagerAttachment, { params: { candidateId }, body });
  };
  getManagerAttachmentUrl = this.operation(candidateEndpoints.getManagerAttachmentUrl);
  deleteManagerAttachment = this.operation(candidateEndpoints.deleteManagerAttachment);
  /**
   * Wraps the text in the object that the endpoint takes, so callers pass a bare string.
   */
  addManagerNote = (candidateId: string, note: string) =>
    this.send(candidateEndpoints.addManagerNote, { params: { candidateId }, body: { note } });
  deleteManagerNote = this.operation(candidateEndpoints.deleteManagerNote);
  createMemberFromCandidate = this.operation(candidateEndpoints.createMember);
  /** Those who applied lately. */
  new = this.operation(candidateEndpoints.getNew);
}

export const useCandidatesApi = () => useGroupApi(CandidatesApi);
