export enum ReportType {
  SHIFT_REPORT_TYPE = 1,
  EMPLOYEE_REPORT_TYPE = 2,
  LOCATION_REPORT_TYPE = 3,
  SKILL_REPORT_TYPE = 4,
  ABSENTEEISM_REPORT_TYPE = 19,
  REPLACEMENT_REPORT_TYPE = 20,
  LINKED_INVITATIONS_REPORT_TYPE = 25,
}

export enum ReportFormat {
  CSV = 'csv',
  TAB = 'tab',
  API = 'api',
  TXT = 'txt',
  XLSX = 'xlsx',
  XML = 'xml',
  ADX = 'adx',
}

export const defaultReportFormat = [
  { label: 'CSV', value: ReportFormat.CSV },
  { label: 'TAB', value: ReportFormat.TAB },
  { label: 'Excel', value: ReportFormat.XLSX },
];

export enum ReportPeriod {
  DAY = 'DAY',
  WEEK = 'WEEK',
  MONTH = 'MONTH',
}

export enum ReportExportActionType {
  DOWNLOAD = 'download',
  GENERATE = 'generate',
}

export enum CustomReportType {
  EVENT = 'EVENT',
}

export enum CustomReportStatus {
  ACTIVE = 'active',
  DELETED = 'deleted',
}

export enum EmployeesExportType {
  EMPLOYEE_LIST_REPORT = 'employee_list',
  EMPLOYEE_LEAVES_BANKS = 'employee_leaves_banks',
  EMPLOYEE_LEAVES_BANKS_RAW = 'employee_leaves_banks_raw',
  EMPLOYEE_LIST_RAW_DATA = 'employee_list_raw_data',
  EMPLOYEE_SKILL_LIST_REPORT = 'employee_position',
  EMPLOYEE_SCHEDULE_PREFERENCE_REPORT = 'employee_schedule_preference',
  EMPLOYEE_QUALIFICATIONS_REPORT = 'employee_qualifications',
}

export enum LeaveRequestExportType {
  LEAVE_REQUEST_LIST = 'leave_request_list',
}

export enum CandidatesExportType {
  CANDIDATE_LIST_REPORT = 'candidate_list',
}

/** The service's number of the report behind each export. */
export const exportTypeMapping = {
  DEFAULT: 6,
  [EmployeesExportType.EMPLOYEE_LIST_REPORT]: 16,
  [LeaveRequestExportType.LEAVE_REQUEST_LIST]: 17,
  [EmployeesExportType.EMPLOYEE_LEAVES_BANKS_RAW]: 23,
  [EmployeesExportType.EMPLOYEE_LEAVES_BANKS]: 24,
  [EmployeesExportType.EMPLOYEE_LIST_RAW_DATA]: 28,
  [CandidatesExportType.CANDIDATE_LIST_REPORT]: 33,
  [EmployeesExportType.EMPLOYEE_SKILL_LIST_REPORT]: 36,
  [EmployeesExportType.EMPLOYEE_SCHEDULE_PREFERENCE_REPORT]: 37,
  [EmployeesExportType.EMPLOYEE_QUALIFICATIONS_REPORT]: 38,
};
