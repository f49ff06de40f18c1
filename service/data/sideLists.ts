import type { Json } from '@/http/Json';
import type { Member } from '@/model/organisation/Member';
import type { EventSideLists } from '@/model/scheduling/event/EventSideLists';
import type { Viewer } from './Viewer';

type SideLists = Json<EventSideLists>;

const listNames = {
  member: 'members',
  team: 'teams',
  skill: 'skills',
  location: 'locations',
  sublocation: 'subLocations',
} as const satisfies Record<string, keyof SideLists>;

/** "updatedByMemberId" and "teamIds" tell by their names in which list their records stand. */
const fieldPattern = /(member|team|skill|sublocation|location)ids?$/i;
const lists = new Map<string, keyof SideLists | undefined>();

function listOf(field: string): keyof SideLists | undefined {
  if (!lists.has(field)) {
    const kind = fieldPattern.exec(field)?.[1]?.toLowerCase() as keyof typeof listNames | undefined;
    lists.set(field, kind && listNames[kind]);
  }
  return lists.get(field);
}

const confidential = new Set<string>([
  'hourlyWage',
  'hourlyWageBySkill',
  'skillRatings',
  'hiringDate',
  'typeId',
  'maxHoursPerWeek',
  'maxHoursPerPayPeriod',
] satisfies (keyof Member)[]);

/** A member as colleagues may see each other. */
export const showMember = (member: Json<Member>, viewer: Viewer): Json<Member> =>
  viewer.mayKnow(member)
    ? member
    : (Object.fromEntries(
        Object.entries(member).filter(([field]) => !confidential.has(field)),
      ) as Json<Member>);

/** The records that the ids in an answer stand for, wherever in it they are. */
export function sideListsFor(answer: unknown, viewer: Viewer): SideLists {
  const wanted = Object.fromEntries(
    Object.values(listNames).map((name) => [name, new Set<unknown>()]),
  ) as Record<keyof SideLists, Set<unknown>>;
  const collect = (value: unknown): void => {
    if (Array.isArray(value)) for (const item of value) collect(item);
    else if (typeof value === 'object' && value)
      for (const [field, part] of Object.entries(value) as [string, unknown][]) {
        const list = part ? listOf(field) : undefined;
        if (!list) collect(part);
        else for (const id of [part].flat()) wanted[list].add(id);
      }
  };
  collect(answer);

  const { company } = viewer;
  const pick = <T extends { _id: string }>(records: T[], name: keyof SideLists) =>
    records.filter(({ _id }) => wanted[name].has(_id));
  return {
    members: pick(company.members, 'members').map((member) => showMember(member, viewer)),
    teams: pick(company.teams, 'teams'),
    skills: pick(company.skills, 'skills'),
    locations: pick(company.locations, 'locations'),
    subLocations: pick(company.subLocations, 'subLocations'),
  };
}
