import { type Read, useRead } from '@/http/useRead';
import { usePreferredLocales } from '@/model/organisation/usePreferredLocales';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocations } from '@/model/organisation/lists/useLocations';
import { useSkills } from '@/model/organisation/lists/useSkills';
import { useTeams } from '@/model/organisation/lists/useTeams';
import type { Location } from '@/model/organisation/Location';
import type { Member } from '@/model/organisation/Member';
import { everybodyQuery } from '@/model/organisation/members/everybodyQuery';
import type { Skill } from '@/model/organisation/Skill';
import { sortByText } from '@/model/collections/sortByText';
import type { Team } from '@/model/organisation/Team';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { TSLEntities, TSLKind } from './tslEntities';

/** What there is to choose from; a list that is not given is loaded. */
export type TSLLists = {
  members?: readonly Member[];
  teams?: readonly Team[];
  skills?: readonly Skill[];
  locations?: readonly Location[];
};

type Missing = Omit<Read<unknown>, 'data'>;

const unlessLoaded = (given: unknown, read: Missing) =>
  given || read.answeredAt ? undefined : read;

/** Each kind in the order of its tab, and what of it is still to be loaded. */
export function useTSLEntities(given: TSLLists) {
  const { language } = useTranslation().i18n;
  const preferredLocales = usePreferredLocales();
  const nameOf = useNameOf();
  const { data: everybody, ...membersRead } = useRead({
    ...everybodyQuery,
    enabled: !given.members,
  });
  const { teams: loadedTeams, ...teamsRead } = useTeams({ enabled: !given.teams });
  const { skills: loadedSkills, ...skillsRead } = useSkills({ enabled: !given.skills });
  const { locations: loadedLocations, ...locationsRead } = useLocations({
    enabled: !given.locations,
  });

  const members = sortByText(given.members ?? everybody ?? [], (one) => one.lName, language);
  const teams = sortByText(given.teams ?? loadedTeams, nameOf, language);
  const skills = sortByText(
    given.skills ?? loadedSkills,
    (skill) => skill.getAbbreviationOrName(language, preferredLocales),
    language,
  );
  const locations = sortByText(
    given.locations ?? loadedLocations,
    (location) => location.getName(),
    language,
  );

  const localized = (record: Team | Skill) => ({
    _id: record._id,
    name: nameOf(record),
    otherNames: Object.values(record.names),
  });
  const entities: TSLEntities = {
    member: members.map((member) => ({
      kind: 'member',
      _id: member._id,
      name: member.fullName,
      code: member.code,
      member,
    })),
    team: teams.map((team) => ({ kind: 'team', ...localized(team) })),
    skill: skills.map((skill) => ({ kind: 'skill', ...localized(skill) })),
    location: locations.map((location) => ({
      kind: 'location',
      _id: location._id,
      name: location.getName(),
      code: location.locData?.code || location.code,
    })),
  };
  const missing: Record<TSLKind, Missing | undefined> = {
    member: unlessLoaded(given.members, membersRead),
    team: unlessLoaded(given.teams, teamsRead),
    skill: unlessLoaded(given.skills, skillsRead),
    location: unlessLoaded(given.locations, locationsRead),
  };
  return { entities, missing };
}
