import { EventSideLists } from './EventSideLists';
import type { ScheduleEvent } from './ScheduleEvent';
import { ScheduleEventWithRelations } from './ScheduleEventWithRelations';

/**
 * What happens to one shift when its member is away. It goes back as it came, whatever else it holds,
 * with the choice for the shift set on it.
 */
export type EventReassignParams = {
  archive?: boolean;
  cancel?: boolean;
  unchanged?: boolean;
  asReplacement?: boolean;
  memberId?: string | null;
  [field: string]: unknown;
};

/** The shifts that lose their member, each with the entry of `reassignParams` in its place. */
export class GetEventsToReassignResponse extends EventSideLists {
  static override nested = { ...EventSideLists.nested, events: ScheduleEventWithRelations };

  events: ScheduleEvent[] = [];
  reassignParams: EventReassignParams[] = [];
}
