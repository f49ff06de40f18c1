/*
 * Extends a member by the records that its ids point to, and further by those of planned changes.
 * `membersRelationsMapper` builds both classes on the device, and the endpoint for a single member
 * answers with the second.
 */
import { SimplifiedLocation } from '../Location';
import { Member } from '../Member';
import { SimplifiedSkill } from '../Skill';
import { SimplifiedTeam } from '../Team';
import { SimplifiedAccount } from './SimplifiedAccount';

export class MemberWithRelations extends Member {
  /**
   * A static field hides the inherited one completely, so without the spread the entries of
   * `Member` would be lost.
   */
  static override nested = {
    ...Member.nested,
    teams: SimplifiedTeam,
    skills: SimplifiedSkill,
    locations: SimplifiedLocation,
    managedTeams: SimplifiedTeam,
    supervisedTeams: SimplifiedTeam,
    account: SimplifiedAccount,
  };

  teams: SimplifiedTeam[] = [];
  skills: SimplifiedSkill[] = [];
  locations: SimplifiedLocation[] = [];
  /**
   * When joined on the device, this is undefined for a member without `managedTeamIds` and empty
   * for an empty list of ids.
   */
  managedTeams?: SimplifiedTeam[];
  supervisedTeams?: SimplifiedTeam[];
  account?: SimplifiedAccount;
}

/** A member with what the pending changes will bring. */
export class MemberWithFutureChanges extends MemberWithRelations {
  static override nested = {
    ...MemberWithRelations.nested,
    futureTeams: SimplifiedTeam,
    futureSkills: SimplifiedSkill,
    futureLocations: SimplifiedLocation,
  };

  futureTeams?: SimplifiedTeam[];
  futureSkills?: SimplifiedSkill[];
  futureLocations?: SimplifiedLocation[];
}
