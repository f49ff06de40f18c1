/*
 * Joins applications with the skills of their candidates. The list method indexes the skills by
 * `_id` once and passes that index on, so whoever maps a single application has to build the index
 * first. A missing application list gives an empty result.
 */
import { type ById, mapBy, matchIds } from '@/model/collections/collections';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import {
  type ApplicationWithCandidate,
  ApplicationWithCandidateWithRelations,
} from './MarketApplication';

export class ApplicationsWithCandidateMapper {
  mapApplicationWithCandidateWithRelations(
    applications: readonly ApplicationWithCandidate[] | undefined,
    skills: readonly SimplifiedSkill[] | undefined,
  ): ApplicationWithCandidateWithRelations[] {
    const skillsById = mapBy(skills, '_id');
    return (applications ?? []).map((application) =>
      this.mapApplicationWithCandidate(application, skillsById),
    );
  }

  mapApplicationWithCandidate(
    application: ApplicationWithCandidate,
    skills: ById<SimplifiedSkill>,
  ): ApplicationWithCandidateWithRelations {
    // Copies onto a fresh instance, leaving the given application unchanged; the copy is shallow,
    // so both share one `candidate` object.
    return Object.assign(new ApplicationWithCandidateWithRelations(), application, {
      skills: matchIds(skills, application.candidate?.skillIds),
    });
  }
}

export const applicationsWithCandidateMapper = new ApplicationsWithCandidateMapper();
