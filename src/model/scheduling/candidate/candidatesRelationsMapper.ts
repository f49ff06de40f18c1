/*
 * Replaces the ids that a candidate carries by the locations, skills and member that they stand
 * for. The side lists are indexed once per call, and the same indexes then serve all the
 * candidates, which spares a search through the lists for each id. Candidates come back in the
 * order given, as new instances.
 */
import { type ById, findById, mapBy, matchIds } from '@/model/collections/collections';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import type { SimplifiedMember } from '@/model/organisation/Member';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import { type CandidateDetail, CandidateDetailWithRelations } from './CandidateDetail';

type SideLists = {
  locations?: readonly SimplifiedLocation[];
  members?: readonly SimplifiedMember[];
  skills?: readonly SimplifiedSkill[];
};

type Indexes = {
  locationsMap: ById<SimplifiedLocation>;
  membersMap: ById<SimplifiedMember>;
  skillsMap: ById<SimplifiedSkill>;
};

export class CandidatesRelationsMapper {
  mapCandidatesDetailsWithRelations(
    candidates: readonly CandidateDetail[],
    { locations, members, skills }: SideLists = {},
  ): CandidateDetailWithRelations[] {
    // A side list may be left out: without locations and location ids the candidate gets an empty
    // list, and without members `updatedByMember` is undefined.
    const indexes = {
      locationsMap: mapBy(locations, '_id'),
      membersMap: mapBy(members, '_id'),
      skillsMap: mapBy(skills, '_id'),
    };
    return candidates.map((candidate) => this.mapCandidateDetailsWithRelations(candidate, indexes));
  }

  mapCandidateDetailsWithRelations(
    candidate: CandidateDetail,
    { locationsMap, membersMap, skillsMap }: Indexes,
  ): CandidateDetailWithRelations {
    const { locationIds, skillIds, updatedByMemberId } = candidate;
    // The joined values come last so that they win over fields of the same name copied from the
    // candidate.
    return Object.assign(new CandidateDetailWithRelations(), candidate, {
      locations: matchIds(locationsMap, locationIds),
      skills: matchIds(skillsMap, skillIds),
      updatedByMember: findById(membersMap, updatedByMemberId),
    });
  }
}

export const candidatesRelationsMapper = new CandidatesRelationsMapper();
