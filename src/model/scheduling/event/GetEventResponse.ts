import { MarketEvent } from '../candidate/MarketEvent';
import { EventSideLists } from './EventSideLists';
import type { ScheduleEvent } from './ScheduleEvent';
import { ScheduleEventWithRelations } from './ScheduleEventWithRelations';

/** Shifts, or a single one as a list of one. */
export class GetEventResponse extends EventSideLists {
  static override nested = {
    ...EventSideLists.nested,
    events: ScheduleEventWithRelations,
    linkedEvents: ScheduleEventWithRelations,
    marketEvents: MarketEvent,
  };

  events: ScheduleEvent[] = [];
  /** Other shifts that the requests and answers refer to. */
  linkedEvents?: ScheduleEvent[];
  /** The publications on the job portal. */
  marketEvents?: MarketEvent[];
}

export {
  GetEventResponse as CreateRecruitmentEventsResponse,
  GetEventResponse as FindAvailableShiftsToSwapResponse,
};
