import { makeSearchable } from '@/model/collections/makeSearchable';
import type { Member } from '@/model/organisation/Member';

/** Chosen members, teams, positions and locations, each kind in the order in which it was chosen. */
export type TSLSelection = {
  selectedMemberIds: string[];
  selectedTeamIds: string[];
  selectedSkillIds: string[];
  selectedLocationIds: string[];
};

export const NOBODY: TSLSelection = {
  selectedMemberIds: [],
  selectedTeamIds: [],
  selectedSkillIds: [],
  selectedLocationIds: [],
};

/** In the order of the tabs. */
export const tslKinds = ['member', 'team', 'skill', 'location'] as const;

export type TSLKind = (typeof tslKinds)[number];

export const selectionKeys = {
  member: 'selectedMemberIds',
  team: 'selectedTeamIds',
  skill: 'selectedSkillIds',
  location: 'selectedLocationIds',
} as const satisfies Record<TSLKind, keyof TSLSelection>;

/** One thing to choose, whatever its kind. */
export type TSLEntity = {
  kind: TSLKind;
  _id: string;
  name: string;
  /** Stands before or after the name in lists. */
  code?: string;
  /** What a search looks at, where it is not the name. */
  otherNames?: string[];
  /** For the picture. */
  member?: Member;
};

export type TSLEntities = Record<TSLKind, TSLEntity[]>;

/** The kinds that hold the text, with what holds it; nothing is found without a text. */
export function findEntities(entities: TSLEntities, searched: string): TSLEntity[][] {
  if (!searched) return [];
  return [entities.member, entities.skill, entities.team, entities.location]
    .map((ofKind) =>
      ofKind.filter(({ name, otherNames = [name] }) =>
        otherNames.some((text) => makeSearchable(text).includes(searched)),
      ),
    )
    .filter((found) => found.length > 0);
}
