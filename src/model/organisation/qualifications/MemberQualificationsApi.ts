import { Api } from '@/http/Api';
import { query, queryFactory } from '@/http/queryFactory';
import { type InGroup, useGroupApi } from '../useGroupApi';
import { memberQualificationEndpoints } from './endpoints';

export class MemberQualificationsApi extends Api<InGroup> {
  getMemberQualifications = this.operation(memberQualificationEndpoints.get);

  queries = queryFactory('memberQualifications', {
    getMemberQualifications: query(this.getMemberQualifications),
  });
}

export const useMemberQualificationsApi = () => useGroupApi(MemberQualificationsApi);
