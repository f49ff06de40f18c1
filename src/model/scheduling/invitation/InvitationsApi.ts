import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { type GetMemberAffinitiesRequest, invitationEndpoints } from './endpoints';
import type { InvitationLimits, MemberAffinityWithRelations } from './MemberAffinity';
import { memberAffinitiesRelationsMapper } from './memberAffinitiesRelationsMapper';

export type MembersAffinitiesWithRelationsWithLimits = {
  membersAffinitiesWithRelations: MemberAffinityWithRelations[];
  limits: InvitationLimits;
};

export class InvitationsApi extends Api<InGroup> {
  findAvailableMembers = this.operation(invitationEndpoints.findAvailableMembers);
  getAllRules = this.operation(invitationEndpoints.getAllRules);
  getRule = this.operation(invitationEndpoints.getRule);
  getNextSubstitutes = (eventId: string, withLimits: boolean) =>
    this.send(invitationEndpoints.getNextSubstitutes, {
      params: { eventId },
      query: { withLimits },
    });
  getNextSwapAnswers = this.operation(invitationEndpoints.getNextSwapAnswers);
  getAffinity = (eventId: string, memberId: string, locale: string, skipEventId?: string) =>
    this.send(invitationEndpoints.getAffinity, {
      params: { eventId },
      query: { memberId, locale, skipEventId },
    });
  getAffinities = async (
    body: GetMemberAffinitiesRequest,
  ): Promise<MembersAffinitiesWithRelationsWithLimits> => {
    const answer = await this.send(invitationEndpoints.getAffinities, { body });
    return {
      membersAffinitiesWithRelations:
        memberAffinitiesRelationsMapper.mapGetMemberAffinitiesResult(answer),
      limits: answer.limits,
    };
  };
}

export const useInvitationsApi = () => useGroupApi(InvitationsApi);
