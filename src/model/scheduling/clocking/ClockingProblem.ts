/** What can be wrong with clocking in. */
export enum ClockInIssueType {
  GEO_LOCATION = 'GEO_LOCATION',
  GEO_LOCATION_REQUIRED = 'GEO_LOCATION_REQUIRED',
  LATE = 'LATE',
  EARLY = 'EARLY',
}

/** What can be wrong with clocking out. */
export enum ClockOutIssueType {
  /** Whether the unpaid break was taken has to be confirmed. */
  BREAK = 'BREAK',
  GEO_LOCATION = 'GEO_LOCATION',
  GEO_LOCATION_REQUIRED = 'GEO_LOCATION_REQUIRED',
  LATE = 'LATE',
  EARLY = 'EARLY',
  UNCOMPLETED_TASKS = 'UNCOMPLETED_TASKS',
}

/** Found by a dry run, for the person to explain before the punch is sent. */
export type ClockingProblem<Issue extends ClockInIssueType | ClockOutIssueType> = {
  type: Issue;
  /** The tasks, where they are what is wrong. */
  value?: { taskId: string }[];
};

/** The person's explanation of a problem. */
export type ClockingCorrection = {
  type: ClockInIssueType | ClockOutIssueType;
  value: {
    reason?: string;
    /** Whether the time outside the shift is to be paid. */
    isOvertime?: boolean;
    hasTakenBreak?: boolean;
    /** The length of the break in minutes. */
    customDuration?: number;
  };
};

export type ClockingIssuesCorrection = { eventId: string; corrections: ClockingCorrection[] };
