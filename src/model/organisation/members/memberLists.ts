import type { EntityStatus } from '../EntityStatus';
import { Location } from '../Location';
import { Member } from '../Member';
import { Skill } from '../Skill';
import { Team } from '../Team';
import { SimplifiedAccount } from './SimplifiedAccount';

export type GetAllMembersRequest = {
  take?: number;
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
  sort?: { lfNameLowerCase: 1 | -1 };
  q?: string;
  forMemberIds?: string[];
  forTeamIds?: string[];
  forSkillIds?: string[];
  forLocationIds?: string[];
};

/** The records that the members of a list point to. */
export class MembersRelations {
  static nested = {
    teams: Team,
    skills: Skill,
    locations: Location,
    accounts: SimplifiedAccount,
  };

  teams?: Team[];
  skills?: Skill[];
  locations?: Location[];
  accounts?: SimplifiedAccount[];
}

export class GetAllMembersResponse {
  static nested = { data: Member, included: MembersRelations };

  data!: Member[];
  /** All members that match, on every page. */
  total?: number;
  activeTotal?: number;
  archivedTotal?: number;
  totalAll?: number;
  included?: MembersRelations;
}
