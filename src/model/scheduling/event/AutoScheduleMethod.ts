import type { DateTime } from 'luxon';
import { readInstant } from '@/model/time/instants';

/** In which order an automatic schedule hands out the shifts. */
export enum AutoScheduleMethod {
  ROTATION = 1,
  SENIORITY,
  PERFORMANCE,
  CUSTOM,
  RULE,
}

export enum AutoScheduleSorting {
  NAME = 1,
  SENIORITY,
  WORKING_HOURS,
  BI_WEEKLY_WORKING_HOURS,
  CUSTOM,
}

export enum ScheduleGroupingType {
  SKILL = 'SKILL',
  LOCATION = 'LOCATION',
  SUB_LOCATION = 'SUB_LOCATION',
  LOCATION_AND_SKILL = 'LOCATION_AND_SKILL',
  TEAM = 'TEAM',
}

/** One run of the automatic schedule. */
export class EventAutoScheduling {
  createdAt!: number;

  get createdAtDateTime(): DateTime {
    return readInstant(this.createdAt);
  }
}
