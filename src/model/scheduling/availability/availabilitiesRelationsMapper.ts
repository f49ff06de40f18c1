import { type ById, indexById, pickByIds } from '@/model/collections/collections';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import type { SimplifiedTeam } from '@/model/organisation/Team';
import type {
  ScheduleMemberAvailability,
  ScheduleMemberAvailabilityWithRelations,
} from './scheduleAvailability';

export class AvailabilitiesRelationsMapper {
  mapScheduleMemberAvailabilitiesWithRelations(
    availabilities: readonly ScheduleMemberAvailability[],
    teams?: readonly SimplifiedTeam[],
    skills?: readonly SimplifiedSkill[],
    locations?: readonly SimplifiedLocation[],
  ): ScheduleMemberAvailabilityWithRelations[] {
    const indexes = indexById(teams, skills, locations);
    return availabilities.map((availability) =>
      this.mapScheduleMemberAvailabilityWithRelations(availability, ...indexes),
    );
  }

  mapScheduleMemberAvailabilityWithRelations(
    availability: ScheduleMemberAvailability,
    teams: ById<SimplifiedTeam>,
    skills: ById<SimplifiedSkill>,
    locations: ById<SimplifiedLocation>,
  ): ScheduleMemberAvailabilityWithRelations {
    return {
      ...availability,
      preferredTeams: pickByIds(teams, availability.preferredTeamIds),
      preferredSkills: pickByIds(skills, availability.preferredSkillIds),
      preferredLocations: pickByIds(locations, availability.preferredLocationIds),
    };
  }
}

export const availabilitiesRelationsMapper = new AvailabilitiesRelationsMapper();
