import { SimplifiedLocation } from './Location';
import { SimplifiedMember } from './Member';
import { SimplifiedSkill } from './Skill';
import { SimplifiedTeam } from './Team';

/** The light records that an answer sends along for the ids of its others. */
export class SimplifiedSideLists {
  static nested = {
    locations: SimplifiedLocation,
    members: SimplifiedMember,
    skills: SimplifiedSkill,
    teams: SimplifiedTeam,
  };

  locations?: SimplifiedLocation[];
  members?: SimplifiedMember[];
  skills?: SimplifiedSkill[];
  teams?: SimplifiedTeam[];
}
