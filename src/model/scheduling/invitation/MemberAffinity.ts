import { SimplifiedLocation } from '@/model/organisation/Location';
import { Member, SimplifiedMember } from '@/model/organisation/Member';
import { SimplifiedSkill } from '@/model/organisation/Skill';
import { SimplifiedTeam } from '@/model/organisation/Team';

/** How well a member fits a shift. */
export class MemberAffinity {
  static nested = { member: Member };

  member!: Member;
  /** Team, position and location. */
  fitsAll!: boolean;
  fitsAllWithFallbacks!: boolean;
  fitsSystemFallbacks!: boolean;
  matchingTeamIds?: string[];
  matchingSkillIds?: string[];
  matchingLocationIds?: string[];
  weekWorkingHours?: number;
  phaseValue?: number;
  warningMessage?: string;
  /** What stands against giving the member the shift; only told of a single member. */
  warningMessages?: string[];
}

export class MemberAffinityWithRelations extends MemberAffinity {
  matchingTeams!: SimplifiedTeam[];
  matchingSkills!: SimplifiedSkill[];
  matchingLocations!: SimplifiedLocation[];
}

/** How many members may be invited. */
export type InvitationLimits = { invitationsLimit: number };

export class GetMemberAffinitiesResponse {
  static nested = {
    affinities: MemberAffinity,
    teams: SimplifiedTeam,
    skills: SimplifiedSkill,
    locations: SimplifiedLocation,
  };

  affinities: MemberAffinity[] = [];
  teams: SimplifiedTeam[] = [];
  skills: SimplifiedSkill[] = [];
  locations: SimplifiedLocation[] = [];
  limits!: InvitationLimits;
}

export class FindAvailableMembersResponse {
  static nested = { recommendedMembers: SimplifiedMember, otherMemberAffinities: MemberAffinity };

  /** Whom the service would invite. */
  recommendedMembers: SimplifiedMember[] = [];
  otherMemberAffinities: MemberAffinity[] = [];
  limits!: InvitationLimits;
}
