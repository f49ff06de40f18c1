import { MarketEvent } from '../candidate/MarketEvent';
import { EventSideLists } from './EventSideLists';
import { ScheduleEventWithRelations } from './ScheduleEventWithRelations';

/** Shifts, or a single one as a list of one. */
export class GetEventResponse extends EventSideLists {
  static override nested = {
    ...EventSideLists.nested,
    events: ScheduleEventWithRelations,
    linkedEvents: ScheduleEventWithRelations,
    marketEvents: MarketEvent,
  };

  events!: ScheduleEventWithRelations[];
  /** Other shifts that the requests and answers refer to. */
  linkedEvents?: ScheduleEventWithRelations[];
  /** The publications on the job portal. */
  marketEvents?: MarketEvent[];
}

export {
  GetEventResponse as CreateRecruitmentEventsResponse,
  GetEventResponse as FindAvailableShiftsToSwapResponse,
};
