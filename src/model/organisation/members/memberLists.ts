/*
 * Describes what can be asked of the list of members and what comes back, and offers ready
 * requests by role. A request combines paging, flags for roles and filters by id. The answer holds
 * the members in `data`, the counts beside them, and the records they point to once in `included`,
 * to be joined by id.
 */
import type { EntityStatus } from '../EntityStatus';
import { Location } from '../Location';
import { Member } from '../Member';
import { Skill } from '../Skill';
import { Team } from '../Team';
import { SimplifiedAccount } from './SimplifiedAccount';

export type GetAllMembersRequest = {
  take?: number;
  /**
   * Counts members, not pages: with 50 to a page, the page numbered 2 from zero starts at 100.
   */
  skip?: number;
  /** Asks for light records. */
  simplified?: boolean;
  includeEmployees?: boolean;
  includeManagers?: boolean;
  includeSupervisors?: boolean;
  includeAdmins?: boolean;
  includeNonTeamMembers?: boolean;
  includeUnsupervisedMembers?: boolean;
  /** Asks for the records that the members' ids point to. */
  includeRelationships?: boolean;
  status?: EntityStatus;
  /**
   * 1 sorts upwards and -1 downwards.
   */
  sort?: { lfNameLowerCase: 1 | -1 };
  q?: string;
  forMemberIds?: string[];
  forTeamIds?: string[];
  forSkillIds?: string[];
  forLocationIds?: string[];
};

/**
 * Goes into each request below, so none of them asks for more than 1000 members.
 */
const wholeList = { take: 1000, skip: 0, simplified: true };

/**
 * `satisfies` rejects unknown fields but keeps the exact keys for callers. A flag that is left
 * out, such as `includeSupervisors` in `getAllManagers`, is undefined and not false.
 */
export const baseGetMembersRequests = {
  getAll: {
    ...wholeList,
    includeEmployees: true,
    includeManagers: true,
    includeSupervisors: true,
    includeAdmins: true,
    includeNonTeamMembers: true,
  },
  getAllManagers: {
    ...wholeList,
    includeEmployees: false,
    includeManagers: true,
    includeAdmins: false,
    includeNonTeamMembers: true,
  },
  getAllSupervisors: {
    ...wholeList,
    includeEmployees: false,
    includeManagers: false,
    includeSupervisors: true,
    includeAdmins: false,
    includeNonTeamMembers: true,
  },
  getAllAdmins: {
    ...wholeList,
    includeEmployees: false,
    includeManagers: false,
    includeSupervisors: false,
    includeAdmins: true,
  },
} satisfies Record<string, GetAllMembersRequest>;

/** The records that the members of a list point to. */
export class MembersRelations {
  static nested = {
    teams: Team,
    skills: Skill,
    locations: Location,
    accounts: SimplifiedAccount,
  };

  /**
   * Undefined if the answer does not bring them; `memberService.getAll` puts empty lists in their
   * place.
   */
  teams?: Team[];
  skills?: Skill[];
  locations?: Location[];
  accounts?: SimplifiedAccount[];
}

export class GetAllMembersResponse {
  static nested = { data: Member, included: MembersRelations };

  data: Member[] = [];
  /** All members that match, on every page. */
  total?: number;
  activeTotal?: number;
  archivedTotal?: number;
  totalAll?: number;
  included?: MembersRelations;
}

/** By what a list of members can be sorted. */
export enum MembersSortType {
  Name = 'name',
  LastName = 'lastName',
  Seniority = 'seniority',
  WorkingHours = 'workingHours',
  Cost = 'cost',
  Score = 'score',
  Code = 'code',
  Type = 'type',
  Personalized = 'personalized',
}
