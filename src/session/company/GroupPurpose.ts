export enum GroupPurpose {
  DEFAULT = 'DEFAULT',
  DEMO = 'DEMO',
  TEST = 'TEST',
  SANDBOX = 'SANDBOX',
}

/** What a company said it needs when it joined. */
export enum GroupNeededFeatures {
  TASK_MANAGEMENT = 'taskManagement',
  INTEGRATION = 'integration',
  SCHEDULING = 'scheduling',
  RECRUITING = 'recruiting',
  TIME_ATTENDANCE = 'time_attendance_need',
}
