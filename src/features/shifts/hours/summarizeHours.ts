/*
 * Reduces an event and its clocking answer to one header line: a title, start and end, and a total
 * that is either a duration or a word. The type picks the source: Scheduled reads the event,
 * Clocking the originalAt times and Timesheet the at times. The last two get their total through
 * add, which prefers minutes above zero to a state such as working.
 */
import { Duration } from 'luxon';
import { i18n } from '@/i18n/i18n';
import type { TextKey } from '@/i18n/TextKey';
import { EntryUpdate } from '@/model/scheduling/clocking/EventClockingEntry';
import type {
  ClockingResponseTotal,
  GetClockingResponse,
} from '@/model/scheduling/clocking/GetClockingResponse';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';

const { t } = i18n;

export enum ClockingHeaderType {
  Scheduled = 'Scheduled',
  Clocking = 'Clocking',
  Timesheet = 'Timesheet',
}

type HoursSummary = {
  title: TextKey;
  startsAt?: number;
  startColor?: string;
  endsAt?: number;
  endColor?: string;
  /** Nobody knows yet when the shift ends. */
  isEndHidden?: boolean;
  total?: Duration | string;
  totalColor?: string;
  isValidated?: boolean;
};

/** One line about what was planned, punched or will be paid. */
export function summarizeHours(
  type: ClockingHeaderType,
  event: ScheduleEvent,
  { workedHours, total: paidTotal }: GetClockingResponse,
): HoursSummary {
  const { in: start, out: end, originalTotal, total } = workedHours ?? {};
  const isSecondOfTwo = !!event.clocking?.consecutiveShiftParentId;
  const working = t('clocking:timerstatus_working');

  // For the second of two shifts the minutes are ignored: the result is the working text while an
  // end entry exists without a time, and otherwise an empty string.
  const add = (minutes: ClockingResponseTotal | undefined, otherwise?: string | false) => {
    // Both shifts are clocked as one, with the first.
    if (isSecondOfTwo)
      return end && !end.at ? `${working} - ${t('clocking:consecutiveShift')}` : '';
    if (minutes && minutes.value > 0) return minutes.valueDuration;
    // When no state applies, otherwise is false or undefined, and the total reads zero.
    return otherwise || Duration.fromMillis(0);
  };

  // A hidden end takes the total with it, since start and duration together would give the end
  // away.
  if (type === ClockingHeaderType.Scheduled)
    return {
      title: 'event:detail.scheduled',
      startsAt: event.startsAt,
      endsAt: event.endsAt,
      isEndHidden: event.hideEndsAt,
      total: event.hideEndsAt ? undefined : event.duration,
    };

  if (type === ClockingHeaderType.Clocking) {
    // An automatic end with at 9 but no originalAt leaves this true, so a total of 0 is replaced
    // by the short automatic text; with 60 minutes the total would read 1:00 instead.
    const isInside = !!start?.originalAt && !end?.originalAt;
    const isAuto = end?.updatedBy === EntryUpdate.AUTO_PUNCH_OUT;
    // Turns false once an end that is not automatic has a time, and add then falls back to zero.
    const state = isAuto ? t('event:detail.autoPunchOutShort') : !end?.at && working;
    return {
      title: 'event:detail.clocking',
      startsAt: start?.originalAt,
      startColor: start?.hexOriginalColor,
      endsAt: end?.originalAt,
      endColor: end?.hexOriginalColor,
      total: add(originalTotal, isInside && state),
      totalColor: isSecondOfTwo ? undefined : originalTotal?.hexColor,
    };
  }

  // The figure is the overall total of the answer, while its colour comes from the total of the
  // worked hours.
  return {
    title: 'event:detail.timeSheet',
    startsAt: start?.at,
    startColor: start?.hexColor,
    endsAt: end?.at,
    endColor: end?.hexColor,
    total: add(paidTotal, !!start?.at && !end?.at && working),
    totalColor: isSecondOfTwo ? undefined : total?.hexColor,
    isValidated: event.isClockingValidated,
  };
}
