/*
 * Binds the endpoints for what members hold to a group, and offers them to components through one
 * hook. Address, body and answer are declared with the endpoint, so a change of types belongs
 * there and not here.
 */
import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '../useGroupApi';
import { memberQualificationEndpoints } from './endpoints';

export class MemberQualificationsApi extends Api<InGroup> {
  getMemberQualifications = this.operation(memberQualificationEndpoints.get);
  getMembersQualifications = this.operation(memberQualificationEndpoints.getOfAllMembers);
  addMemberQualifications = this.operation(memberQualificationEndpoints.add);
  updateMemberQualification = this.operation(memberQualificationEndpoints.update);
  deleteMemberQualification = this.operation(memberQualificationEndpoints.remove);
}

export const useMemberQualificationsApi = () => useGroupApi(MemberQualificationsApi);
