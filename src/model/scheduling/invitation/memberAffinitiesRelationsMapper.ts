import { type ById, indexById, pickByIds } from '@/model/collections/collections';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import type { SimplifiedTeam } from '@/model/organisation/Team';
import {
  type GetMemberAffinitiesResponse,
  type MemberAffinity,
  MemberAffinityWithRelations,
} from './MemberAffinity';

export class MemberAffinitiesRelationsMapper {
  mapGetMemberAffinitiesResult({
    affinities,
    teams,
    skills,
    locations,
  }: GetMemberAffinitiesResponse): MemberAffinityWithRelations[] {
    const indexes = indexById(teams, skills, locations);
    return affinities.map((affinity) => this.mapMemberAffinityWithRelations(affinity, ...indexes));
  }

  mapMemberAffinityWithRelations(
    affinity: MemberAffinity,
    teamsMap: ById<SimplifiedTeam>,
    skillsMap: ById<SimplifiedSkill>,
    locationsMap: ById<SimplifiedLocation>,
  ): MemberAffinityWithRelations {
    return Object.assign(new MemberAffinityWithRelations(), affinity, {
      matchingTeams: pickByIds(teamsMap, affinity.matchingTeamIds) ?? [],
      matchingSkills: pickByIds(skillsMap, affinity.matchingSkillIds) ?? [],
      matchingLocations: pickByIds(locationsMap, affinity.matchingLocationIds) ?? [],
    });
  }
}

export const memberAffinitiesRelationsMapper = new MemberAffinitiesRelationsMapper();
