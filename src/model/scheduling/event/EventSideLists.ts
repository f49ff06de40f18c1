import { Location } from '@/model/organisation/Location';
import { Member } from '@/model/organisation/Member';
import { Skill } from '@/model/organisation/Skill';
import { SubLocation } from '@/model/organisation/SubLocation';
import { Team } from '@/model/organisation/Team';

/** The records that an answer sends along with its shifts: whatever their ids stand for. */
export class EventSideLists {
  static nested = {
    locations: Location,
    members: Member,
    skills: Skill,
    subLocations: SubLocation,
    teams: Team,
  };

  locations: Location[] = [];
  members: Member[] = [];
  skills: Skill[] = [];
  subLocations: SubLocation[] = [];
  teams: Team[] = [];
}
