/*
 * Joins members with the teams, positions, locations and accounts that their ids point to. For a
 * list, the records are indexed once and each member is then joined by the method for a single
 * one, which callers with ready indexes can use directly. Each result is a new object whose
 * relations come from `relationsOf`.
 */
import { type ById, findById, indexById, pickByIds } from '@/model/collections/collections';
import { findTargets } from '../findTargets';
import type { SimplifiedLocation } from '../Location';
import type { Member } from '../Member';
import type { SimplifiedSkill } from '../Skill';
import type { SimplifiedTeam } from '../Team';
import { MemberWithFutureChanges, MemberWithRelations } from './MemberWithRelations';
import type { SimplifiedAccount } from './SimplifiedAccount';

class MembersRelationsMapper {
  mapMembersWithRelations(
    members: readonly Member[],
    teams?: readonly SimplifiedTeam[],
    skills?: readonly SimplifiedSkill[],
    locations?: readonly SimplifiedLocation[],
    accounts?: readonly SimplifiedAccount[],
  ): MemberWithRelations[] {
    // The indexes are spread into the next call by position, so their order must match its
    // parameters.
    const indexes = indexById(teams, skills, locations, accounts);
    return members.map((member) => this.mapMemberWithRelations(member, ...indexes));
  }

  mapMemberWithRelations(
    member: Member,
    teams: ById<SimplifiedTeam>,
    skills: ById<SimplifiedSkill>,
    locations: ById<SimplifiedLocation>,
    accounts: ById<SimplifiedAccount> = {},
  ): MemberWithRelations {
    // Later sources win, so the joined records replace fields of the same name in `member`. The
    // copy is shallow: lists such as `teamIds` are shared with the original.
    return Object.assign(new MemberWithRelations(), member, {
      ...relationsOf(member, teams, skills, locations),
      account: findById(accounts, member.accountId),
    });
  }

  /** What the pending changes will bring stays as the service sent it. */
  mapMemberWithFuture(
    member: Member,
    teams: ById<SimplifiedTeam>,
    skills: ById<SimplifiedSkill>,
    locations: ById<SimplifiedLocation>,
  ): MemberWithFutureChanges {
    const relations = relationsOf(member, teams, skills, locations);
    // `relations` has no field for the future, so any `futureTeams` that `member` carries is
    // copied unchanged.
    return Object.assign(new MemberWithFutureChanges(), member, relations);
  }
}

function relationsOf(
  member: Member,
  ...indexes: [ById<SimplifiedTeam>, ById<SimplifiedSkill>, ById<SimplifiedLocation>]
) {
  // Missing teams, skills and locations become empty lists. Managed and supervised teams get no
  // such default, so undefined still tells a member without those ids from one with none in the
  // list.
  const { teams = [], skills = [], locations = [] } = findTargets(member, ...indexes);
  return {
    teams,
    skills,
    locations,
    managedTeams: pickByIds(indexes[0], member.managedTeamIds),
    supervisedTeams: pickByIds(indexes[0], member.supervisedTeamIds),
  };
}

/**
 * The mapper keeps no state, so one instance can be shared.
 */
export const membersRelationsMapper = new MembersRelationsMapper();
