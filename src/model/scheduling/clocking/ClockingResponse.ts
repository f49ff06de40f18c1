import { EventSideLists } from '../event/EventSideLists';
import { ScheduleEventWithRelations } from '../event/ScheduleEventWithRelations';
import type { ClockingProblem, ClockInIssueType, ClockOutIssueType } from './ClockingProblem';

export class ClockInResponse extends EventSideLists {
  static override nested = { ...EventSideLists.nested, event: ScheduleEventWithRelations };

  event!: ScheduleEventWithRelations;
  problems!: ClockingProblem<ClockInIssueType>[];
}

export class ClockOutResult {
  static nested = { event: ScheduleEventWithRelations };

  event!: ScheduleEventWithRelations;
  problems!: ClockingProblem<ClockOutIssueType>[];
}

/** Clocking out can close several shifts that follow each other. */
export class ClockOutResponse extends EventSideLists {
  static override nested = { ...EventSideLists.nested, results: ClockOutResult };

  results!: ClockOutResult[];
}
