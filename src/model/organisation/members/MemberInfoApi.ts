import { Api } from '@/http/Api';
import { queryFactory } from '@/http/queryFactory';
import { useApi } from '@/http/useApi';
import { useGroupId } from '../useGroupId';
import { memberEndpoints, type MemberInfoChanges } from './endpoints';
import type { MemberInfo } from './MemberInfo';

export class MemberInfoApi extends Api<{ groupId: string }> {
  readonly queries = queryFactory('memberInfo', {
    getMemberInfo: (memberId: string) => ({
      queryKey: [memberId],
      queryFn: () => this.get(memberId),
    }),
  });

  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/members`;
  }

  get(memberId: string): Promise<MemberInfo> {
    return this.send(memberEndpoints.getInfo, { params: { ...this.params, memberId } });
  }
  update(memberId: string, body: MemberInfoChanges): Promise<MemberInfo> {
    return this.send(memberEndpoints.updateInfo, { params: { ...this.params, memberId }, body });
  }
}

export const useMemberInfoApi = (): MemberInfoApi =>
  useApi(MemberInfoApi, { groupId: useGroupId() });
