import { EventSideLists } from '../event/EventSideLists';
import type { ScheduleEvent } from '../event/ScheduleEvent';
import { ScheduleEventWithRelations } from '../event/ScheduleEventWithRelations';
import { EventsToClockTimer } from './EventsToClockTimer';

/** The punches that are possible now. */
export type EventsToClockUiState = {
  clockIn: boolean;
  paidBreakIn: boolean;
  unpaidBreakIn: boolean;
  breakOut: boolean;
  clockOut: boolean;
};

export class GetEventsToClockResponse extends EventSideLists {
  static override nested = {
    ...EventSideLists.nested,
    events: ScheduleEventWithRelations,
    nextEvents: ScheduleEventWithRelations,
    timer: EventsToClockTimer,
  };

  /** To be clocked now. */
  events: ScheduleEvent[] = [];
  nextEvents?: ScheduleEvent[];
  timer?: EventsToClockTimer;
  /** The one that a punch is for. */
  firstEventToClockId?: string;
  uiState?: EventsToClockUiState;
}
