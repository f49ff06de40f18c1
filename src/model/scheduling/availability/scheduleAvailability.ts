import type { Json } from '@/http/Json';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import type { SimplifiedTeam } from '@/model/organisation/Team';
import { NUMBER_OF_MINUTES_PER_DAY } from '@/model/time/units';
import type { AvailabilityPreferences } from './WeekDayAvailability';

/** A span of one day in the schedule, in minutes after midnight. */
export class ScheduleAvailabilityTimeFrame {
  start!: number;
  end!: number;
  available!: boolean;
  preferred?: boolean;

  get isAllDay(): boolean {
    return this.start === 0 && this.end === NUMBER_OF_MINUTES_PER_DAY;
  }
}

/** One member's availability in the schedule. */
export type ScheduleMemberAvailability = AvailabilityPreferences & {
  /** By the day's number within its year. */
  days: Record<string, Json<ScheduleAvailabilityTimeFrame>[]>;
  note?: string;
};

export type ScheduleMemberAvailabilityWithRelations = ScheduleMemberAvailability & {
  preferredTeams?: SimplifiedTeam[];
  preferredSkills?: SimplifiedSkill[];
  preferredLocations?: SimplifiedLocation[];
};
