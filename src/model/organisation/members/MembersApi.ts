/*
 * Gives components the list of members, a single member and the upkeep of member types, all bound
 * to the group.
 */
import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '../useGroupApi';
import { memberEndpoints } from './endpoints';

export class MembersApi extends Api<InGroup> {
  get = this.operation(memberEndpoints.getAll);
  /**
   * The relations and the planned changes are always asked for, so the caller gives only the id.
   */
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
