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
