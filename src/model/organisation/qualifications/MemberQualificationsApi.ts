import { Api } from '@/http/Api';
import { query, queryFactory } from '@/http/queryFactory';
import { type InGroup, useGroupApi } from '../useGroupApi';
import { memberQualificationEndpoints } from './endpoints';

export class MemberQualificationsApi extends Api<InGroup> {
  getMemberQualifications = this.operation(memberQualificationEndpoints.get);
  getMembersQualifications = this.operation(memberQualificationEndpoints.getOfAllMembers);
  addMemberQualifications = this.operation(memberQualificationEndpoints.add);
  updateMemberQualification = this.operation(memberQualificationEndpoints.update);
  deleteMemberQualification = this.operation(memberQualificationEndpoints.remove);

  queries = queryFactory('memberQualifications', {
    getMemberQualifications: query(this.getMemberQualifications),
    getMembersQualifications: query(this.getMembersQualifications),
  });
}

export const useMemberQualificationsApi = () => useGroupApi(MemberQualificationsApi);
