import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '../useGroupApi';
import { memberEndpoints } from './endpoints';
import type { GetAllMembersRequest } from './memberLists';

export class MembersApi extends Api<InGroup> {
  private base = this.keyOf(memberEndpoints.getAll);
  keys = {
    /** Begins the key of every list. */
    base: this.base,
    get: (request: GetAllMembersRequest) => [this.base, request] as const,
    getById: (memberId: string) => this.keyOf(memberEndpoints.get, memberId),
    getTypes: this.keyOf(memberEndpoints.getTypes),
  };

  get = this.operation(memberEndpoints.getAll);
  getById = (memberId: string) =>
    this.send(memberEndpoints.get, {
      params: { memberId },
      query: { includeRelationships: true, includeFutureChanges: true },
    });
  getTypes = (withDeleted?: boolean) =>
    this.send(memberEndpoints.getTypes, { query: { withDeleted } });
  addType = this.operation(memberEndpoints.addType);
  updateType = this.operation(memberEndpoints.updateType);
  deleteType = this.operation(memberEndpoints.deleteType);
}

export const useMembersApi = () => useGroupApi(MembersApi);
