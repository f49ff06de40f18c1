import { type ById, mapBy, pickByIds } from '../collections';
import type { SimplifiedLocation } from '../Location';
import type { Member } from '../Member';
import type { SimplifiedSkill } from '../Skill';
import type { SimplifiedTeam } from '../Team';
import { MemberWithRelations } from './MemberWithRelations';
import type { SimplifiedAccount } from './SimplifiedAccount';

export class MembersRelationsMapper {
  mapMembersWithRelations(
    members: readonly Member[],
    teams?: readonly SimplifiedTeam[],
    skills?: readonly SimplifiedSkill[],
    locations?: readonly SimplifiedLocation[],
    accounts?: readonly SimplifiedAccount[],
  ): MemberWithRelations[] {
    const indexes = [
      mapBy(teams, '_id'),
      mapBy(skills, '_id'),
      mapBy(locations, '_id'),
      mapBy(accounts, '_id'),
    ] as const;
    return members.map((member) => this.mapMemberWithRelations(member, ...indexes));
  }

  mapMemberWithRelations(
    member: Member,
    teams: ById<SimplifiedTeam>,
    skills: ById<SimplifiedSkill>,
    locations: ById<SimplifiedLocation>,
    accounts: ById<SimplifiedAccount>,
  ): MemberWithRelations {
    return Object.assign(new MemberWithRelations(), member, {
      teams: pickByIds(teams, member.teamIds) ?? [],
      skills: pickByIds(skills, member.skillIds) ?? [],
      locations: pickByIds(locations, member.locationIds) ?? [],
      managedTeams: pickByIds(teams, member.managedTeamIds),
      supervisedTeams: pickByIds(teams, member.supervisedTeamIds),
      account: member.accountId ? accounts[member.accountId] : undefined,
    });
  }
}

export const membersRelationsMapper = new MembersRelationsMapper();
