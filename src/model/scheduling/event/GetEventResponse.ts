import { MarketEvent } from '../candidate/MarketEvent';
import { EventSideLists } from './EventSideLists';
import { ScheduleEvent } from './ScheduleEvent';

/** Shifts, or a single one as a list of one. */
export class GetEventResponse extends EventSideLists {
  static override nested = {
    ...EventSideLists.nested,
    events: ScheduleEvent,
    linkedEvents: ScheduleEvent,
    marketEvents: MarketEvent,
  };

  events!: ScheduleEvent[];
  /** Other shifts that the requests and answers refer to. */
  linkedEvents?: ScheduleEvent[];
  /** The publications on the job portal. */
  marketEvents?: MarketEvent[];
}

export { GetEventResponse as FindAvailableShiftsToSwapResponse };
