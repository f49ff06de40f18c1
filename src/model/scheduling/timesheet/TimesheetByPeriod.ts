import type { Duration } from 'luxon';
import { Location } from '@/model/organisation/Location';
import { Member } from '@/model/organisation/Member';
import { Skill } from '@/model/organisation/Skill';
import { SubLocation } from '@/model/organisation/SubLocation';
import { Team } from '@/model/organisation/Team';
import { minutesToDuration } from '@/model/time/instants';
import { NUMBER_OF_MINUTES_PER_HOUR } from '@/model/time/units';
import { MarketEvent } from '../candidate/MarketEvent';
import { ScheduleEventWithRelations } from '../event/ScheduleEventWithRelations';
import { Expense } from '../expense/Expense';
import type {
  HolidayLeaveRequestWithRelations,
  LeaveRequestWithRelations,
} from '../leave/LeaveRequestWithRelations';
import { OvertimeEntry } from '../premium/OvertimeEntry';
import { OvertimeRule, OvertimeTimeFrame } from '../premium/OvertimeRule';

/** In whole minutes: five of them are 0.08 hours in a total, and 0.0833 in a shift. */
const hoursToDuration = (hours: number | null | undefined): Duration =>
  minutesToDuration(Math.round((hours ?? 0) * NUMBER_OF_MINUTES_PER_HOUR));

/** A shift in a timesheet, with what the service worked out for it. */
export class TimesheetByDayEvent extends ScheduleEventWithRelations {
  regularHours?: number;
  overtimeHours?: number;
  regularPaidAmount?: number;
  overtimePaidAmount?: number;

  get regularHoursDuration(): Duration | undefined {
    return this.regularHours == null ? undefined : hoursToDuration(this.regularHours);
  }

  get overtimeHoursDuration(): Duration | undefined {
    return this.overtimeHours == null ? undefined : hoursToDuration(this.overtimeHours);
  }
}

/** What a day, a week and a pay period add up to. Hours are decimal numbers. */
class TimesheetTotals {
  overtimeEntries?: OvertimeEntry[];
  plannedHours?: number;
  workedHours?: number;
  regularHours?: number;
  overtimeHours?: number;
  paidAmount?: number;

  get plannedHoursDuration(): Duration {
    return hoursToDuration(this.plannedHours);
  }

  get workedHoursDuration(): Duration {
    return hoursToDuration(this.workedHours);
  }

  get regularHoursDuration(): Duration {
    return hoursToDuration(this.regularHours);
  }

  get overtimeHoursDuration(): Duration {
    return hoursToDuration(this.overtimeHours);
  }
}

export class TimesheetByDay extends TimesheetTotals {
  static nested = {
    events: TimesheetByDayEvent,
    expenses: Expense,
    overtimeEntries: OvertimeEntry,
  };

  /** An instant of the day. */
  to!: number;
  events!: TimesheetByDayEvent[];
  expenses?: Expense[];
}

class TimesheetLongTotals extends TimesheetTotals {
  isValidated?: boolean;
  premiumsPaidAmount?: number;
  expensesPaidAmount?: number;
  leaveRequestsHours?: number;
  leaveRequestsDays?: number;
  leaveRequestsPaidAmount?: number;
}

export class TimesheetByWeek extends TimesheetLongTotals {
  static nested = { overtimeEntries: OvertimeEntry };

  from!: number;
  to!: number;
  /** By a key of the service's choice. */
  days!: Record<string, TimesheetByDay>;

  /** The days with their keys; these have no order of their own where they are numbers, as those of a year. */
  get daysInOrder(): [key: string, day: TimesheetByDay][] {
    return Object.entries(this.days).sort(([, one], [, other]) => one.to - other.to);
  }

  /** Entered by hand for the whole week. */
  get weeklyAdhocPremiums(): OvertimeEntry[] {
    return (this.overtimeEntries ?? []).filter(
      ({ adHoc, timeFrame }) => adHoc && timeFrame === OvertimeTimeFrame.WEEKLY,
    );
  }
}

/** A member's timesheet for a pay period. The service does the arithmetic. */
export class TimesheetByPeriod extends TimesheetLongTotals {
  static nested = {
    overtimeEntries: OvertimeEntry,
    overtimeRules: OvertimeRule,
    members: Member,
    teams: Team,
    skills: Skill,
    locations: Location,
    subLocations: SubLocation,
    marketEvents: MarketEvent,
  };

  /** By a key of the service's choice, in the order of the weeks. */
  weeks!: Record<string, TimesheetByWeek>;
  /** Those of holidays are records of their own kind. */
  leaveRequests!: (LeaveRequestWithRelations | HolidayLeaveRequestWithRelations)[];
  overtimeRules?: OvertimeRule[];
  members?: Member[];
  teams?: Team[];
  skills?: Skill[];
  locations?: Location[];
  subLocations?: SubLocation[];
  marketEvents?: MarketEvent[];
  premiumsHours?: number;

  get premiumsDuration(): Duration {
    return hoursToDuration(this.premiumsHours);
  }
}
