import { type ById, mapBy, pickByIds } from '@/model/organisation/collections';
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
    const [teamsMap, skillsMap, locationsMap] = [
      mapBy(teams, '_id'),
      mapBy(skills, '_id'),
      mapBy(locations, '_id'),
    ];
    return affinities.map((affinity) =>
      this.mapMemberAffinityWithRelations(affinity, teamsMap, skillsMap, locationsMap),
    );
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
