/*
 * Turns a shift into the values of a correction form and sends the corrected values back. Reading
 * converts the stored instants and minutes into luxon values, and sending converts them back.
 * Before it sends, it compares the approval of the shift with what the caller knew when the form
 * opened, and stops if that has changed.
 */
import { findHours } from '@/features/clocking/findHours';
import { keysOfEvent } from '@/features/shifts/events/eventKeys';
import { loadShift } from '@/features/shifts/events/eventQuery';
import { getValidatedByText } from '@/features/shifts/texts/eventHistory';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { minutesToDuration, readInstant } from '@/model/time/instants';
import { useChange } from '@/ui/form/useChange';
import { timesheetService } from '../timesheetService';
import type { TimeEntryValues } from './TimeEntryRows';

export type TimeEntryChange = TimeEntryValues & {
  preparationInM: number;
  inNote: string;
  outNote: string;
};

/** As the timesheet shows it, by the clock of the shift. */
export function readTimeEntry(event: ScheduleEvent): TimeEntryChange {
  // A shift without an outAt gives no endsAt, so hours that still run can be corrected too.
  const { inAt, outAt, breakInM, preparationInM } = findHours(event);
  return {
    startsAt: readInstant(inAt, event.timeZone),
    endsAt: outAt ? readInstant(outAt, event.timeZone) : undefined,
    breakTime: minutesToDuration(breakInM),
    preparationInM,
    inNote: event.clocking?.in?.note ?? '',
    outNote: event.clocking?.out?.note ?? '',
  };
}

/** Corrects when somebody has worked. Hours that are approved since the form opened stay as they are. */
export function useChangeTimeEntry(eventId: string, wasApproved: boolean, onDone: () => void) {
  const { formatDateAndTime } = useLocalization();
  return useChange({
    load: () => loadShift(eventId),
    read: readTimeEntry,
    together: ['startsAt', 'endsAt'],
    texts: ['inNote', 'outNote'],
    async send({ startsAt, endsAt, breakTime, preparationInM, inNote, outNote }, now) {
      // With wasApproved true the check lets the change through, since the form was already opened
      // on approved hours. Otherwise the error is thrown before the update, and nothing is
      // written.
      if (now.isClockingValidated && !wasApproved)
        throw new ChangedByOthersError({}, getValidatedByText(now, formatDateAndTime));
      // The service takes minutes and milliseconds: a break of 1 h 30 min goes out as 90, and no
      // break as 0. The preparation comes from the shift and goes back as extra paid time.
      return timesheetService.update(eventId, {
        breakPeriodInM: breakTime?.as('minutes') ?? 0,
        extraPaidTimeInM: preparationInM,
        inAt: startsAt.toMillis(),
        outAt: endsAt?.toMillis(),
        inNote,
        outNote,
      });
    },
    invalidates: keysOfEvent(eventId),
    onDone,
  });
}
