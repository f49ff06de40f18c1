import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { remember } from '@/model/remember';
import { useGroupId } from '../useGroupId';
import { memberEndpoints } from './endpoints';
import type { GetAllMembersRequest, GetAllMembersResponse } from './memberLists';
import type { GetMemberTypesResponse } from './MemberType';
import type { MemberWithFutureChanges } from './MemberWithRelations';

const membersKeys = remember((groupId: string) => {
  const base = `/v1/groups/${groupId}/members`;
  return {
    base,
    get: (request: GetAllMembersRequest) => [base, request] as const,
    getById: (memberId: string) => `${base}/${memberId}`,
    getTypes: `${base}/types`,
  };
});

export class MembersApi extends Api<{ groupId: string }, ReturnType<typeof membersKeys>> {
  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/members`;
  }

  get(body: GetAllMembersRequest): Promise<GetAllMembersResponse> {
    return this.send(memberEndpoints.getAll, { params: this.params, body });
  }
  getById(memberId: string): Promise<MemberWithFutureChanges> {
    return this.send(memberEndpoints.get, {
      params: { ...this.params, memberId },
      query: { includeRelationships: true, includeFutureChanges: true },
    });
  }
  getTypes(withDeleted?: boolean): Promise<GetMemberTypesResponse> {
    return this.send(memberEndpoints.getTypes, { params: this.params, query: { withDeleted } });
  }
}

export function useMembersApi(): MembersApi {
  const groupId = useGroupId();
  return useApi(MembersApi, { groupId }, membersKeys(groupId));
}
