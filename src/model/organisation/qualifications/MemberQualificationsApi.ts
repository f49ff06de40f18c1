import { Api } from '@/http/Api';
import { queryFactory } from '@/http/queryFactory';
import { useApi } from '@/http/useApi';
import { useGroupId } from '../useGroupId';
import { memberQualificationEndpoints } from './endpoints';
import type { GetMemberQualificationsResponse } from './MemberQualification';

export class MemberQualificationsApi extends Api<{ groupId: string }> {
  readonly queries = queryFactory('memberQualifications', {
    getMemberQualifications: (memberId: string) => ({
      queryKey: [memberId],
      queryFn: () => this.getMemberQualifications(memberId),
    }),
  });

  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/members`;
  }

  getMemberQualifications(memberId: string): Promise<GetMemberQualificationsResponse> {
    return this.send(memberQualificationEndpoints.get, { params: { ...this.params, memberId } });
  }
}

export const useMemberQualificationsApi = (): MemberQualificationsApi =>
  useApi(MemberQualificationsApi, { groupId: useGroupId() });
