import type { DateTime } from 'luxon';
import {
  type EventsToClockTimer,
  EventsToClockTimerStatus,
} from '@/model/scheduling/clocking/EventsToClockTimer';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';

/** Whether the member works past the end of the shift, or the break has lasted too long. */
export function isInExcess(
  timer: EventsToClockTimer,
  event: ScheduleEvent,
  now: DateTime,
): boolean {
  if (timer.status === EventsToClockTimerStatus.WORKING)
    // The minute in which a shift ends still belongs to it.
    return !event.hideEndsAt && event.endsAt < now.startOf('minute').toMillis();
  return (
    timer.status === EventsToClockTimerStatus.IN_UNPAID_BREAK &&
    !event.fromPunch &&
    (timer.unpaidBreakDurationRemaining ?? 0) < 0
  );
}
