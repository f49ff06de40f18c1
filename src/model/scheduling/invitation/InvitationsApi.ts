import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { useGroupId } from '@/model/organisation/useGroupId';
import { remember } from '@/model/remember';
import {
  type GetMemberAffinitiesRequest,
  type GetNextSubstitutesResponse,
  invitationEndpoints,
  type ShiftOptions,
} from './endpoints';
import type { InvitationRule } from './InvitationRule';
import type {
  FindAvailableMembersResponse,
  InvitationLimits,
  MemberAffinity,
  MemberAffinityWithRelations,
} from './MemberAffinity';
import { memberAffinitiesRelationsMapper } from './memberAffinitiesRelationsMapper';

const invitationsKeys = remember((groupId: string) => {
  const base = `/v1/groups/${groupId}/invitations`;
  return {
    findAvailableMembers: `${base}/available`,
    getAllRules: `${base}/rules`,
    getRule: (ruleId: string) => `${base}/rules/${ruleId}`,
  };
});

export type MembersAffinitiesWithRelationsWithLimits = {
  membersAffinitiesWithRelations: MemberAffinityWithRelations[];
  limits: InvitationLimits;
};

export class InvitationsApi extends Api<{ groupId: string }, ReturnType<typeof invitationsKeys>> {
  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/invitations`;
  }

  findAvailableMembers(body: ShiftOptions): Promise<FindAvailableMembersResponse> {
    return this.send(invitationEndpoints.findAvailableMembers, { params: this.params, body });
  }
  getAllRules(): Promise<InvitationRule[]> {
    return this.send(invitationEndpoints.getAllRules, { params: this.params });
  }
  getRule(ruleId: string): Promise<InvitationRule> {
    return this.send(invitationEndpoints.getRule, { params: { ...this.params, ruleId } });
  }
  getNextSubstitutes(eventId: string, withLimits: boolean): Promise<GetNextSubstitutesResponse> {
    const call = { params: { ...this.params, eventId }, query: { withLimits } };
    return this.send(invitationEndpoints.getNextSubstitutes, call);
  }
  getAffinity(eventId: string, memberId: string, locale: string): Promise<MemberAffinity> {
    const call = { params: { ...this.params, eventId }, query: { memberId, locale } };
    return this.send(invitationEndpoints.getAffinity, call);
  }
  async getAffinities(
    body: GetMemberAffinitiesRequest,
  ): Promise<MembersAffinitiesWithRelationsWithLimits> {
    const answer = await this.send(invitationEndpoints.getAffinities, {
      params: this.params,
      body,
    });
    return {
      membersAffinitiesWithRelations:
        memberAffinitiesRelationsMapper.mapGetMemberAffinitiesResult(answer),
      limits: answer.limits,
    };
  }
}

export function useInvitationsApi(): InvitationsApi {
  const groupId = useGroupId();
  return useApi(InvitationsApi, { groupId }, invitationsKeys(groupId));
}
