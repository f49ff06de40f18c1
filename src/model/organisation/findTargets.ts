import { type ById, pickByIds } from '../collections/collections';
import type { SimplifiedLocation } from './Location';
import type { SimplifiedSkill } from './Skill';
import type { SimplifiedTeam } from './Team';

type Targets = {
  teamIds?: readonly string[];
  skillIds?: readonly string[];
  locationIds?: readonly string[];
};

/** The teams, positions and locations that a record is for; nothing where it does not say. */
export const findTargets = <
  Team extends SimplifiedTeam,
  Skill extends SimplifiedSkill,
  Location extends SimplifiedLocation,
>(
  { teamIds, skillIds, locationIds }: Targets,
  teams: ById<Team>,
  skills: ById<Skill>,
  locations: ById<Location>,
) => ({
  teams: pickByIds(teams, teamIds),
  skills: pickByIds(skills, skillIds),
  locations: pickByIds(locations, locationIds),
});
