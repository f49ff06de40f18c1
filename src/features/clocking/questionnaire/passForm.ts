import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { OfCustomForm } from '@/routes/clocking';

/** Shifts whose questions were passed just now: what is known of them may be older. */
const passed = new Set<string>();

/** Goes on once the questions that come with the shift are passed; `open` shows them. */
export function passForm(
  { _id: eventId, clocking }: ScheduleEvent,
  open: (form: OfCustomForm) => void,
  onEnd: (hasPassed: boolean, wasAsked: boolean) => void,
): void {
  if (!clocking?.in?.isFormDue || passed.has(eventId)) return onEnd(true, false);
  open({
    eventId,
    onFormSubmit: (hasPassed) => {
      if (hasPassed) passed.add(eventId);
      onEnd(hasPassed, true);
    },
  });
}
