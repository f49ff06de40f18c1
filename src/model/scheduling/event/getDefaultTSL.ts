import type { Location } from '@/model/organisation/Location';
import type { Skill } from '@/model/organisation/Skill';
import type { Team } from '@/model/organisation/Team';

/** Where a shift takes place: team, skill (position) and location. */
export type TSL = { teamId?: string; skillId?: string; locationId?: string };

/** What a member may use. */
export type AllowedTSL = { teamIds?: string[]; skillIds?: string[]; locationIds?: string[] };

/** The one record that is both allowed and the team's; nothing while there is a choice. */
function getOnlyId(
  records: readonly { _id: string }[],
  teamsIds: readonly string[] | undefined,
  allowedIds: readonly string[] | undefined,
): string | undefined {
  const ids = records
    .map(({ _id }) => _id)
    .filter((id) => teamsIds?.includes(id) && (!allowedIds || allowedIds.includes(id)));
  return ids.length === 1 ? ids[0] : undefined;
}

export function getDefaultTSLFromTeam(
  team: Team,
  skills: readonly Skill[],
  locations: readonly Location[],
  allowed?: AllowedTSL,
): TSL {
  return {
    teamId: team._id,
    skillId: getOnlyId(skills, team.skillIds, allowed && (allowed.skillIds ?? [])),
    locationId: getOnlyId(locations, team.locationIds, allowed && (allowed.locationIds ?? [])),
  };
}

/** Where a new shift takes place unless somebody says otherwise. */
export function getDefaultCreateEventFormValues(
  teams: readonly Team[],
  skills: readonly Skill[],
  locations: readonly Location[],
  allowed?: AllowedTSL,
  preferred?: TSL,
): TSL {
  if (preferred && !allowed) return preferred;
  const usable = allowed ? teams.filter(({ _id }) => allowed.teamIds?.includes(_id)) : teams;
  const [onlyTeam] = usable.length === 1 ? usable : [];
  const defaults = onlyTeam ? getDefaultTSLFromTeam(onlyTeam, skills, locations, allowed) : {};
  if (!preferred || !allowed) return defaults;

  const team = usable.find(({ _id }) => _id === preferred.teamId) ?? onlyTeam;
  const prefer = (id: string | undefined, teamsIds?: string[], allowedIds?: string[]) =>
    id && teamsIds?.includes(id) && allowedIds?.includes(id) ? id : undefined;
  return {
    teamId: team?._id,
    skillId: prefer(preferred.skillId, team?.skillIds, allowed.skillIds) ?? defaults.skillId,
    locationId:
      prefer(preferred.locationId, team?.locationIds, allowed.locationIds) ?? defaults.locationId,
  };
}
