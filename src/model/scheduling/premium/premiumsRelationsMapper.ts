import { type ById, indexById, pickByIds } from '@/model/collections/collections';
import { findTargets } from '@/model/organisation/findTargets';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import type { SimplifiedMember } from '@/model/organisation/Member';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import type { SimplifiedTeam } from '@/model/organisation/Team';
import { type Premium, PremiumWithRelations } from './Premium';

export class PremiumsRelationsMapper {
  mapPremiumsWithRelations(
    premiums: readonly Premium[],
    teams?: readonly SimplifiedTeam[],
    skills?: readonly SimplifiedSkill[],
    locations?: readonly SimplifiedLocation[],
    members?: readonly SimplifiedMember[],
  ): PremiumWithRelations[] {
    const indexes = indexById(teams, skills, locations, members);
    return premiums.map((premium) => this.mapPremiumWithRelations(premium, ...indexes));
  }

  mapPremiumWithRelations(
    premium: Premium,
    teams: ById<SimplifiedTeam>,
    skills: ById<SimplifiedSkill>,
    locations: ById<SimplifiedLocation>,
    members: ById<SimplifiedMember>,
  ): PremiumWithRelations {
    return Object.assign(new PremiumWithRelations(), premium, {
      ...findTargets(premium, teams, skills, locations),
      members: pickByIds(members, premium.memberIds),
    });
  }
}

export const premiumsRelationsMapper = new PremiumsRelationsMapper();
