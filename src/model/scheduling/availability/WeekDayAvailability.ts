import { type DateTime, Duration } from 'luxon';
import { SimplifiedLocation } from '@/model/organisation/Location';
import { SimplifiedMember } from '@/model/organisation/Member';
import { SimplifiedSkill } from '@/model/organisation/Skill';
import { SimplifiedTeam } from '@/model/organisation/Team';
import { readInstant } from '@/model/time/instants';
import { WeekDayAvailabilityTimeFrame } from '@/model/time/TimeFrame';
import { ApprovableAvailability } from './ApprovableAvailability';

export class WeekDayAvailabilityDay {
  static nested = { timeFrames: WeekDayAvailabilityTimeFrame };

  /** 0 is Sunday. */
  day!: number;
  /** Off, the day keeps its frames for when it is on again. */
  isOn!: boolean;
  timeFrames: WeekDayAvailabilityTimeFrame[] = [];

  get allDayTimeFrame(): WeekDayAvailabilityTimeFrame | undefined {
    return this.timeFrames.find(({ isAllDay }) => isAllDay);
  }
}

export class WeekDayAvailabilityWeek {
  static nested = { days: WeekDayAvailabilityDay };

  days: WeekDayAvailabilityDay[] = [];
}

const hours = (count: number | null | undefined): Duration | undefined =>
  count == null ? undefined : Duration.fromObject({ hours: count });

/** When a member can work, as weeks that repeat; and how much the member would like to. */
export class WeekDayAvailability extends ApprovableAvailability {
  static nested = { weeks: WeekDayAvailabilityWeek };

  _id!: string;
  memberId!: string;
  weeks: WeekDayAvailabilityWeek[] = [];
  fromDate?: number | null;
  /** Absent while there is no end. */
  toDate?: number | null;
  name?: string;
  note?: string;
  /** Absent counts as true. */
  allowReplacementsOutsideAvailabilities?: boolean;
  preferredMinHoursPerWeek?: number | null;
  preferredMaxHoursPerWeek?: number | null;
  preferredMaxHoursPerPayPeriod?: number | null;
  preferredMaxRestingHours?: number | null;
  preferredMaxWeekDays?: number | null;
  preferredMaxWeekendDays?: number | null;
  preferredMaxShiftsPerDay?: number | null;
  preferredMaxShiftsPerWeek?: number | null;
  preferredTeamIds?: string[];
  preferredSkillIds?: string[];
  preferredLocationIds?: string[];
  createdAt!: number;

  get createdAtDateTime(): DateTime {
    return readInstant(this.createdAt);
  }

  get preferredMinHoursPerWeekDuration(): Duration | undefined {
    return hours(this.preferredMinHoursPerWeek);
  }

  get preferredMaxHoursPerWeekDuration(): Duration | undefined {
    return hours(this.preferredMaxHoursPerWeek);
  }

  get preferredMaxHoursPerPayPeriodDuration(): Duration | undefined {
    return hours(this.preferredMaxHoursPerPayPeriod);
  }

  get preferredMaxRestingHoursDuration(): Duration | undefined {
    return hours(this.preferredMaxRestingHours);
  }
}

/** How much, and where, a member would like to work; null is "not defined". */
export type AvailabilityPreferences = Pick<
  WeekDayAvailability,
  Exclude<keyof WeekDayAvailability & `preferred${string}`, `${string}Duration`>
>;

export class WeekDayAvailabilityWithRelations extends WeekDayAvailability {
  static override nested = {
    ...WeekDayAvailability.nested,
    member: SimplifiedMember,
    preferredTeams: SimplifiedTeam,
    preferredSkills: SimplifiedSkill,
    preferredLocations: SimplifiedLocation,
  };

  member?: SimplifiedMember;
  preferredTeams: SimplifiedTeam[] = [];
  preferredSkills: SimplifiedSkill[] = [];
  preferredLocations: SimplifiedLocation[] = [];
}
