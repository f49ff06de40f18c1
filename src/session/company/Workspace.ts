import type { ConditionCode } from '@/model/organisation/QueryCondition';
import { NameSortingType, SortingType, SortOrder } from '@/model/organisation/sorting';
import { ScheduleShiftOverTwoDaysDisplay } from '@/model/scheduling/event/ScheduleShiftOverTwoDaysDisplay';

/** Days from today. */
export enum DaysFilterOptions {
  WEEK = 7,
  TWO_WEEKS = 14,
  MONTH = 30,
  QUARTER = 90,
  /** From one chosen day to another. */
  CUSTOM = -1,
}

export enum ScheduleViewType {
  PLANIFICATION_DAY = 'PLANIFICATION_DAY',
  PLANIFICATION_WEEK = 'PLANIFICATION_WEEK',
  EMPLOYEES_VIEW_WEEK = 'EMPLOYEES_VIEW_WEEK',
  EMPLOYEES_VIEW_WEEK_COMPACT = 'EMPLOYEES_VIEW_WEEK_COMPACT',
  EMPLOYEES_VIEW_MULTI_WEEKS = 'EMPLOYEES_VIEW_MULTI_WEEKS',
  EMPLOYEES_VIEW_TWO_WEEKS = 'EMPLOYEES_VIEW_TWO_WEEKS',
}

export enum MemberSortingType {
  NAME = 'NAME',
  MEMBER_TYPE = 'MEMBER_TYPE',
  EMAIL = 'EMAIL',
  HIRED = 'HIRED',
  MAX_HOURS = 'MAX_HOURS',
  HOURLY_WAGE = 'HOURLY_WAGE',
  EXPERIENCE = 'EXPERIENCE',
}

export enum TimesheetsViewType {
  WEEK = 'WEEK',
  PAY_PERIOD = 'PAY_PERIOD',
}

export enum LeaveRequestViewSortingType {
  CREATED_AT = 'CREATED_AT',
  TYPE = 'TYPE',
  STATUS = 'STATUS',
  START_DATE = 'START_DATE',
  HIRING_DATE = 'HIRING_DATE',
}

export enum ChecklistDisplayState {
  MAXIMIZED = 'MAXIMIZED',
  MINIMIZED = 'MINIMIZED',
  DISMISSED = 'DISMISSED',
}

export enum ChecklistCategory {
  BASE_CONFIGURATION = 'BASE_CONFIGURATION',
  RECRUITMENT = 'RECRUITMENT',
  SCHEDULING = 'SCHEDULING',
}

/** A member has a workspace of their own for each. */
export enum WorkspacePlatform {
  MOBILE = 'MOBILE',
  WEB = 'WEB',
}

/** Ids and codes; an empty list filters nothing. */
export type GlobalFilters = {
  teamIds: string[];
  skillIds: string[];
  locationIds: string[];
  subLocationIds: string[];
  memberIds: string[];
  conditionCodes: ConditionCode[];
  memberTypeIds: string[];
  leaveRequestTypeIds: string[];
  timesheetCustomFilters: string[];
  recruitmentFilters: {
    candidateLockStatus: string[];
    applicationTypes: string[];
    recruitmentSteps: string[];
  };
  qualificationIds: string[];
  memberQualificationStatuses: string[];
};

export type WorkspaceDashboardView = {
  timeRange: DaysFilterOptions;
  settings: {
    showDrafts: boolean;
    showTeam: boolean;
    showSublocation: boolean;
    hideDeclinedShifts: boolean;
  };
};

export type WorkspaceScheduleSettings = {
  showScheduledValues: boolean;
  showPanel: boolean;
  showNonScheduledEmployees: boolean;
  showOnlyLeaveRequests: boolean;
  showNotesForPrinting: boolean;
  showMinMaxHours: boolean;
  hideEmployeesOverMaxHoursPerWeek: boolean;
  showOpenShifts: boolean;
  showManagedEmployeesShifts: boolean;
  showEmptyGroupings: boolean;
  showShiftsForOtherGroupings: boolean;
  showPaidHours: boolean;
  showInterestedEmployees: boolean;
  showLocations: boolean;
  showSkills: boolean;
  showShiftNotes: boolean;
  showConflictingShifts: boolean;
  nightShiftsDisplayedOn: ScheduleShiftOverTwoDaysDisplay;
  hideDeclinedShifts: boolean;
};

export type WorkspaceScheduleView = {
  preferredViewType: ScheduleViewType;
  groupBy: string | null;
  sortBy: SortingType;
  settings: WorkspaceScheduleSettings;
};

export type WorkspaceEmployeesSettings = {
  showColumnType: boolean;
  showColumnEmail: boolean;
  showColumnClockingPin: boolean;
  showColumnPhone: boolean;
  showColumnSkill: boolean;
  showColumnLocation: boolean;
  showColumnTeam: boolean;
  showColumnHiringDate: boolean;
  showColumnHourlySalary: boolean;
  showColumnMaxHours: boolean;
  showColumnExperience: boolean;
  showLastActive: boolean;
  showColumnMfa: boolean;
  showColumnDeactivationReason: boolean;
  nameSortingType: NameSortingType;
};

export type WorkspaceEmployeesView = {
  sortBy: MemberSortingType;
  sortOrder: SortOrder;
  settings: WorkspaceEmployeesSettings;
};

export type WorkspaceTimesheetsView = {
  viewType: TimesheetsViewType;
  groupBy: string | null;
  sortBy: SortingType;
};

export type WorkspaceCandidatesSettings = {
  showColumnEmail: boolean;
  showColumnPhone: boolean;
  showColumnLocation: boolean;
  showColumnSkill: boolean;
  showColumnAvailability: boolean;
  showColumnLastApplication: boolean;
  showColumnRecruitmentStep: boolean;
};

export type WorkspaceCandidatesView = {
  sortBy: SortingType;
  sortOrder: SortOrder;
  settings: WorkspaceCandidatesSettings;
};

export type WorkspaceRecruitmentShiftsSettings = {
  showColumnSkill: boolean;
  showColumnDays: boolean;
  showColumnLocation: boolean;
  showColumnPublicationDate: boolean;
  showColumnExpiringDate: boolean;
  showColumnScreeningQuestions: boolean;
  showColumnStatus: boolean;
  showColumnApplicationsCount: boolean;
  hideInactiveShifts: boolean;
};

export type WorkspaceRecruitmentShiftsView = {
  sortBy: SortingType;
  sortOrder: SortOrder;
  settings: WorkspaceRecruitmentShiftsSettings;
};

export type OnboardingSettings = { checklistDisplayState: ChecklistDisplayState };

/** How a member likes the views of one company to be set. */
export type Workspace = {
  _id: string;
  groupId: string;
  memberId: string;
  globalFilters: GlobalFilters;
  dashboardView: WorkspaceDashboardView;
  scheduleView: WorkspaceScheduleView;
  employeesView: WorkspaceEmployeesView;
  timesheetsView: WorkspaceTimesheetsView;
  candidatesView: WorkspaceCandidatesView;
  recruitmentShiftsView: WorkspaceRecruitmentShiftsView;
  leaveRequestsView: { sortBy: LeaveRequestViewSortingType; sortOrder: SortOrder };
  onboardingSettings: OnboardingSettings;
};

export const DEFAULT_WORKSPACE: Workspace = {
  _id: '',
  groupId: '',
  memberId: '',
  globalFilters: {
    teamIds: [],
    skillIds: [],
    locationIds: [],
    subLocationIds: [],
    memberIds: [],
    conditionCodes: [],
    memberTypeIds: [],
    leaveRequestTypeIds: [],
    timesheetCustomFilters: [],
    recruitmentFilters: { candidateLockStatus: [], applicationTypes: [], recruitmentSteps: [] },
    qualificationIds: [],
    memberQualificationStatuses: [],
  },
  dashboardView: {
    timeRange: DaysFilterOptions.WEEK,
    settings: {
      showDrafts: false,
      showTeam: false,
      showSublocation: false,
      hideDeclinedShifts: false,
    },
  },
  scheduleView: {
    preferredViewType: ScheduleViewType.EMPLOYEES_VIEW_WEEK,
    groupBy: null,
    sortBy: SortingType.NAME,
    settings: {
      showScheduledValues: true,
      showPanel: false,
      showNonScheduledEmployees: true,
      showOnlyLeaveRequests: false,
      showNotesForPrinting: true,
      showMinMaxHours: false,
      hideEmployeesOverMaxHoursPerWeek: false,
      showOpenShifts: false,
      showManagedEmployeesShifts: false,
      showEmptyGroupings: false,
      showShiftsForOtherGroupings: false,
      showPaidHours: true,
      showInterestedEmployees: false,
      showLocations: true,
      showSkills: true,
      showShiftNotes: false,
      showConflictingShifts: false,
      nightShiftsDisplayedOn: ScheduleShiftOverTwoDaysDisplay.BOTH,
      hideDeclinedShifts: false,
    },
  },
  employeesView: {
    sortBy: MemberSortingType.NAME,
    sortOrder: SortOrder.ASCENDING,
    settings: {
      showColumnType: true,
      showColumnEmail: true,
      showColumnClockingPin: true,
      showColumnPhone: true,
      showColumnSkill: true,
      showColumnLocation: true,
      showColumnTeam: true,
      showColumnHiringDate: true,
      showColumnHourlySalary: true,
      showColumnMaxHours: true,
      showColumnExperience: true,
      showLastActive: false,
      showColumnMfa: true,
      showColumnDeactivationReason: true,
      nameSortingType: NameSortingType.FIRST_NAME,
    },
  },
  timesheetsView: {
    viewType: TimesheetsViewType.PAY_PERIOD,
    groupBy: null,
    sortBy: SortingType.NAME,
  },
  candidatesView: {
    sortBy: SortingType.NAME,
    sortOrder: SortOrder.ASCENDING,
    settings: {
      showColumnEmail: false,
      showColumnPhone: false,
      showColumnLocation: true,
      showColumnSkill: true,
      showColumnAvailability: true,
      showColumnLastApplication: true,
      showColumnRecruitmentStep: true,
    },
  },
  recruitmentShiftsView: {
    sortBy: SortingType.PUBLICATION_DATE,
    sortOrder: SortOrder.DESCENDING,
    settings: {
      showColumnSkill: true,
      showColumnDays: true,
      showColumnLocation: true,
      showColumnPublicationDate: true,
      showColumnExpiringDate: true,
      showColumnScreeningQuestions: true,
      showColumnStatus: true,
      showColumnApplicationsCount: true,
      hideInactiveShifts: false,
    },
  },
  leaveRequestsView: {
    sortBy: LeaveRequestViewSortingType.CREATED_AT,
    sortOrder: SortOrder.DESCENDING,
  },
  onboardingSettings: { checklistDisplayState: ChecklistDisplayState.MAXIMIZED },
};
