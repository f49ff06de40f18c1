export enum TimesheetsGroupingType {
  LOCATION = 'LOCATION',
  SKILL = 'SKILL',
  TEAM = 'TEAM',
}

export enum TimesheetCustomFilters {
  ONLY_NON_VALIDATED = 'onlyNonValidated',
  ONLY_UNLOCKED = 'onlyUnlocked',
}

/** The formats that timesheets can be exported in, those of payroll systems among them. */
export enum TimesheetsExportType {
  STRIPE = 'stripe',
  NETHRIS = 'nethris',
  EMPLOYEURD = 'employeurD',
  MEDISOLUTIONS = 'medisolutions',
  EXPENSES = 'expenses',
  TIMESHEETS = 'timesheets',
  TIMESHEET_WITH_CLOCKING_REPORT = 'timesheetWithClocking',
  NIGHTSHIFTS = 'nightShifts',
  CERIDIAN = 'ceridian',
  SUMMARY = 'summary',
  SUMMARY_V2 = 'summaryV2',
  SOFE = 'sofe',
  DBF = 'dbf',
  HUMI = 'humi',
  ALGO = 'algo',
  ACOMBA = 'acomba',
}
