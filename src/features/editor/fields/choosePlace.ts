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

/** What was chosen, where there is still such a thing; otherwise what there is without a choice. */
function keepOrTakeOnly(id: string | undefined, records: readonly { _id: string }[]) {
  const [first, ...others] = records;
  if (id && records.some(({ _id }) => _id === id)) return id;
  return first && !others.length ? first._id : NOWHERE;
}

export function chooseLocation(
  { subLocationId }: Pick<Values, 'subLocationId'>,
  location: Location,
) {
  const isThere = subLocationId && location.orderedSubLocationIds?.includes(subLocationId);
  return { locationId: location._id, subLocationId: isThere ? subLocationId : NOWHERE };
}

/** The place of a shift that goes to another team. */
export function chooseTeam(values: Values, team: Team, places: Places) {
  const { skills, locations } = ofTeam(places, team);
  const locationId = keepOrTakeOnly(values.locationId, locations);
  const location = locations.find(({ _id }) => _id === locationId);
  return {
    teamId: team._id,
    skillId: keepOrTakeOnly(values.skillId, skills),
    locationId: NOWHERE,
    subLocationId: NOWHERE,
    ...(location && chooseLocation(values, location)),
  };
}
