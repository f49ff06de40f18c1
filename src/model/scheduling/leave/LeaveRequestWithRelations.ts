import type { DateTime } from 'luxon';
import { deserialize } from '@/http/deserialize';
import type { Json } from '@/http/Json';
import { SimplifiedLocation } from '@/model/organisation/Location';
import { SimplifiedMember } from '@/model/organisation/Member';
import { SimplifiedSkill } from '@/model/organisation/Skill';
import { SimplifiedTeam } from '@/model/organisation/Team';
import { readDay } from '@/model/time/instants';
import { LeaveRequest } from './LeaveRequest';

export class LeaveRequestWithRelations extends LeaveRequest {
  static override nested = {
    ...LeaveRequest.nested,
    createdByMember: SimplifiedMember,
    assignedManager: SimplifiedMember,
    approvalUpdatedByMember: SimplifiedMember,
    member: SimplifiedMember,
    team: SimplifiedTeam,
    skill: SimplifiedSkill,
    location: SimplifiedLocation,
  };

  createdByMember?: SimplifiedMember;
  /** Who is asked to decide. */
  assignedManager?: SimplifiedMember;
  approvalUpdatedByMember?: SimplifiedMember;
  member?: SimplifiedMember;
  team?: SimplifiedTeam;
  skill?: SimplifiedSkill;
  location?: SimplifiedLocation;
}

/** The reference period has whole days, the same for everybody. */
const toDay = (ms: number | undefined, zone: string | undefined): DateTime | undefined =>
  ms == null ? undefined : readDay(ms, zone);

/** The leave of a holiday, paid by what the member earned over a period before it. */
export class HolidayLeaveRequestWithRelations extends LeaveRequestWithRelations {
  /** The share of the earnings, from 0 to 1. */
  rate?: number;
  calculationFrom?: number;
  calculationTo?: number;

  get calculationFromDateTime(): DateTime | undefined {
    return toDay(this.calculationFrom, this.timeZone);
  }

  get calculationToDateTime(): DateTime | undefined {
    return toDay(this.calculationTo, this.timeZone);
  }

  /** The amount will be worked out later; until then there is an estimate at most. */
  get showCalculationNotAvailableMessage(): boolean {
    return this.isProrateHoursCalculation && !this.hoursCalculationAt;
  }
}

/** The leave of a holiday becomes a record of its own kind. */
export const readLeaveRequest = (
  json: Json<HolidayLeaveRequestWithRelations>,
): LeaveRequestWithRelations =>
  deserialize(json.holidayId ? HolidayLeaveRequestWithRelations : LeaveRequestWithRelations, json);
