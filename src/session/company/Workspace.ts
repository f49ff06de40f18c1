/*
 * Sets out what a member's preferences for a company look like and what they start with, as one
 * object of defaults from which the types at the end are taken by typeof. A setting added to
 * DEFAULT_WORKSPACE is thereby part of the type, of what the store shows before an answer has
 * come, and of the base that stored values are merged into. The whole object is later sent back to
 * the service, so the enum values kept in it live on outside the app.
 */
import type { ConditionCode } from '@/model/organisation/QueryCondition';
import { NameSortingType, SortingType, SortOrder } from '@/model/collections/sorting';
import { ScheduleShiftOverTwoDaysDisplay } from '@/model/scheduling/event/ScheduleShiftOverTwoDaysDisplay';

/** Days from today. */
export enum DaysFilterOptions {
  /**
   * The value is the number of days itself, so WEEK spans 7 days. CUSTOM is no length: its -1 has
   * to be told apart before anything is counted with it, or the range would end yesterday.
   */
  WEEK = 7,
  TWO_WEEKS = 14,
  MONTH = 30,
  QUARTER = 90,
  /** From one chosen day to another. */
  CUSTOM = -1,
}

/**
 * A choice is stored as this string in scheduleView.preferredViewType, so a changed value would no
 * longer match what members have already saved.
 */
export enum ScheduleViewType {
  PLANIFICATION_DAY = 'PLANIFICATION_DAY',
  PLANIFICATION_WEEK = 'PLANIFICATION_WEEK',
  EMPLOYEES_VIEW_WEEK = 'EMPLOYEES_VIEW_WEEK',
  EMPLOYEES_VIEW_WEEK_COMPACT = 'EMPLOYEES_VIEW_WEEK_COMPACT',
  EMPLOYEES_VIEW_MULTI_WEEKS = 'EMPLOYEES_VIEW_MULTI_WEEKS',
  EMPLOYEES_VIEW_TWO_WEEKS = 'EMPLOYEES_VIEW_TWO_WEEKS',
}

/**
 * Belongs to the employees list, whose sortBy holds one of these beside a sortOrder; the schedule,
 * timesheets and candidates views take the shared SortingType instead.
 */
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

/**
 * The list starts with CREATED_AT in descending order, which puts the latest request first. The
 * direction is a field of its own and not part of these values.
 */
export enum LeaveRequestViewSortingType {
  CREATED_AT = 'CREATED_AT',
  TYPE = 'TYPE',
  STATUS = 'STATUS',
  START_DATE = 'START_DATE',
  HIRING_DATE = 'HIRING_DATE',
}

/**
 * Kept in onboardingSettings and so saved with the rest: a dismissed checklist is stored as
 * dismissed in the workspace of that platform, and a member with nothing stored starts with it
 * maximized.
 */
export enum ChecklistDisplayState {
  MAXIMIZED = 'MAXIMIZED',
  MINIMIZED = 'MINIMIZED',
  DISMISSED = 'DISMISSED',
}

/**
 * Unlike the display state, a category is not kept in the workspace: the one stored state holds
 * for the checklist as a whole.
 */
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

/** How a member likes the views of one company to be set, until they choose otherwise. */
export const DEFAULT_WORKSPACE = {
  _id: '',
  groupId: '',
  memberId: '',
  /** Ids and codes; an empty list filters nothing. */
  globalFilters: {
    teamIds: [] as string[],
    skillIds: [] as string[],
    locationIds: [] as string[],
    subLocationIds: [] as string[],
    memberIds: [] as string[],
    conditionCodes: [] as ConditionCode[],
    memberTypeIds: [] as string[],
    leaveRequestTypeIds: [] as string[],
    timesheetCustomFilters: [] as string[],
    recruitmentFilters: {
      candidateLockStatus: [] as string[],
      applicationTypes: [] as string[],
      recruitmentSteps: [] as string[],
    },
    qualificationIds: [] as string[],
    memberQualificationStatuses: [] as string[],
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
    groupBy: null as string | null,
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
    groupBy: null as string | null,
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

/**
 * Property values of a plain object widen, so a field that starts as DaysFilterOptions.WEEK
 * accepts the other members of the enum too, and true becomes boolean; an "as const" on the
 * defaults would tie the fields to their start values. Where the start value says too little, the
 * defaults carry a cast: groupBy begins as null but is typed string | null.
 */
export type Workspace = typeof DEFAULT_WORKSPACE;
/**
 * The names from here on are looked up by key, so renaming a view in the defaults fails at compile
 * time here instead of leaving an outdated copy of its type.
 */
export type GlobalFilters = Workspace['globalFilters'];
export type WorkspaceDashboardView = Workspace['dashboardView'];
export type WorkspaceScheduleView = Workspace['scheduleView'];
/**
 * Picks the switches alone, without the view type, grouping and sorting that stand next to them.
 */
export type WorkspaceScheduleSettings = WorkspaceScheduleView['settings'];
export type WorkspaceEmployeesView = Workspace['employeesView'];
export type WorkspaceEmployeesSettings = WorkspaceEmployeesView['settings'];
export type WorkspaceTimesheetsView = Workspace['timesheetsView'];
export type WorkspaceCandidatesView = Workspace['candidatesView'];
export type WorkspaceCandidatesSettings = WorkspaceCandidatesView['settings'];
export type WorkspaceRecruitmentShiftsView = Workspace['recruitmentShiftsView'];
export type WorkspaceRecruitmentShiftsSettings = WorkspaceRecruitmentShiftsView['settings'];
export type OnboardingSettings = Workspace['onboardingSettings'];
