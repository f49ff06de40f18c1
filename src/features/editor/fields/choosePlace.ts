import type { Location } from '@/model/organisation/Location';
import type { Skill } from '@/model/organisation/Skill';
import type { Team } from '@/model/organisation/Team';
import type { EventManageFormValues } from '../values/EventManageFormValues';

type Places = { skills: readonly Skill[]; locations: readonly Location[] };
type Values = Pick<EventManageFormValues, 'skillId' | 'locationId' | 'subLocationId'>;

const having = <T extends { _id: string }>(records: readonly T[], ids: readonly string[] = []) =>
  records.filter(({ _id }) => ids.includes(_id));

/** The positions and workplaces of a team. */
export const ofTeam = ({ skills, locations }: Places, team: Team | undefined) => ({
  skills: having(skills, team?.skillIds),
  locations: having(locations, team?.locationIds),
});

/** A stored shift keeps what is absent; only an empty text takes its place away. */
const NOWHERE = '';

const takeOnly = <T>([first, ...others]: readonly T[]) => (others.length ? undefined : first);

export function chooseLocation(
  { subLocationId }: Pick<Values, 'subLocationId'>,
  location: Location,
) {
  const isThere = subLocationId && location.orderedSubLocationIds?.includes(subLocationId);
  return { locationId: location._id, subLocationId: isThere ? subLocationId : NOWHERE };
}

/**
 * The place of a shift that goes to another team. What the team has, too, stays, also where the member
 * could not choose it; otherwise it is what there is without a choice.
 */
export function chooseTeam(
  { skillId, locationId, subLocationId }: Values,
  team: Team,
  places: Places,
) {
  const { skills, locations } = ofTeam(places, team);
  const has = (ids: readonly string[] | undefined, id: string | undefined) =>
    !!id && !!ids?.includes(id);
  const only = takeOnly(locations);
  return {
    teamId: team._id,
    skillId: has(team.skillIds, skillId) ? skillId : (takeOnly(skills)?._id ?? NOWHERE),
    locationId: NOWHERE,
    subLocationId: NOWHERE,
    ...(has(team.locationIds, locationId)
      ? { locationId, subLocationId }
      : only && chooseLocation({ subLocationId }, only)),
  };
}
