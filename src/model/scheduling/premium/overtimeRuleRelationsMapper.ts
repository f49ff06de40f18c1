import { type ById, indexById, pickByIds } from '@/model/collections/collections';
import { findTargets } from '@/model/organisation/findTargets';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import type { SimplifiedMember } from '@/model/organisation/Member';
import type { MemberType } from '@/model/organisation/members/MemberType';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import type { SimplifiedTeam } from '@/model/organisation/Team';
import { type OvertimeRule, OvertimeRuleWithRelations } from './OvertimeRule';

export class OvertimeRuleRelationsMapper {
  mapOvertimeRulesWithRelations(
    rules: readonly OvertimeRule[],
    teams?: readonly SimplifiedTeam[],
    skills?: readonly SimplifiedSkill[],
    locations?: readonly SimplifiedLocation[],
    members?: readonly SimplifiedMember[],
    memberTypes?: readonly MemberType[],
  ): OvertimeRuleWithRelations[] {
    const indexes = indexById(teams, skills, locations, members, memberTypes);
    return rules.map((rule) => this.mapOvertimeRuleWithRelations(rule, ...indexes));
  }

  mapOvertimeRuleWithRelations(
    rule: OvertimeRule,
    teams: ById<SimplifiedTeam>,
    skills: ById<SimplifiedSkill>,
    locations: ById<SimplifiedLocation>,
    members: ById<SimplifiedMember>,
    memberTypes: ById<MemberType>,
  ): OvertimeRuleWithRelations {
    return Object.assign(new OvertimeRuleWithRelations(), rule, {
      ...findTargets(rule, teams, skills, locations),
      members: pickByIds(members, rule.memberIds),
      memberTypes: pickByIds(memberTypes, rule.memberTypeIds),
    });
  }
}

export const overtimeRuleRelationsMapper = new OvertimeRuleRelationsMapper();
