/*
 * Shapes the answers to clocking in and out: the shift concerned, with the problems found.
 * Clocking in concerns one shift, while clocking out gives a result per shift.
 */
import { EventSideLists } from '../event/EventSideLists';
import type { ScheduleEvent } from '../event/ScheduleEvent';
import { ScheduleEventWithRelations } from '../event/ScheduleEventWithRelations';
import type { ClockingProblem, ClockInIssueType, ClockOutIssueType } from './ClockingProblem';

export class ClockInResponse extends EventSideLists {
  static override nested = { ...EventSideLists.nested, event: ScheduleEventWithRelations };

  event!: ScheduleEvent;
  problems: ClockingProblem<ClockInIssueType>[] = [];
}

/**
 * Carries no side lists itself; they sit once on the response around it, shared by all results.
 */
export class ClockOutResult {
  static nested = { event: ScheduleEventWithRelations };

  event!: ScheduleEvent;
  problems: ClockingProblem<ClockOutIssueType>[] = [];
}

/** Clocking out can close several shifts that follow each other. */
export class ClockOutResponse extends EventSideLists {
  static override nested = { ...EventSideLists.nested, results: ClockOutResult };

  results: ClockOutResult[] = [];
}
