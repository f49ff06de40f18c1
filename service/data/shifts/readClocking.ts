import type { Json } from '@/http/Json';
import { type EventClocking, EventClockingStatus } from '@/model/scheduling/clocking/EventClocking';
import {
  EntryUpdate,
  type EventClockingEntry,
} from '@/model/scheduling/clocking/EventClockingEntry';
import { EventText } from '@/model/scheduling/event/EventText';
import { MINUTE } from '../../frame/durations';
import type { Shift } from './Shift';

type Entry = Json<EventClockingEntry>;

/** By the clock on the wall, which shows no seconds; 0 while one of the two has not happened. */
export const minutesBetween = (from = 0, to = 0): number =>
  from && to ? Math.floor(to / MINUTE) - Math.floor(from / MINUTE) : 0;

/** What the breaks of one kind add up to; one that runs does not count yet. */
export const minutesOfBreaks = (breaks: Json<EventClocking>['breaks'], isPaying: boolean): number =>
  (breaks ?? [])
    .filter((pause) => pause.isPaying === isPaying)
    .reduce((sum, pause) => sum + minutesBetween(pause.in?.at, pause.out?.at), 0);

/** What has been clocked by now, with what it adds up to. */
export function readClocking(shift: Shift, now: number): Json<EventClocking> {
  const { clocking = {}, settings } = shift;
  const untilNow = (entry: Entry = {}): Entry =>
    entry.updatedBy === EntryUpdate.MANUAL || (entry.originalAt ?? entry.at ?? 0) <= now
      ? entry
      : { formId: entry.formId };
  const start = untilNow(clocking.in);
  const end = untilNow(clocking.out);
  const breaks = (clocking.breaks ?? [])
    .map((pause) => ({ ...pause, in: untilNow(pause.in), out: untilNow(pause.out) }))
    .filter((pause) => pause.in.at);
  const { breakPeriodInM, paidBreaks } = settings ?? {};
  const breakDurationInM = minutesOfBreaks(breaks, false);
  const known = {
    ...clocking,
    breakPeriodInM,
    paidBreaks,
    in: start,
    out: end,
    breaks,
    breakDurationInM,
  };
  if (!end.at) return known;

  const durationInM = minutesBetween(start.at, end.at);
  const extraPaidTimeInM = clocking.extraPaidTimeInM ?? settings?.extraPaidTimeInM ?? 0;
  const paidDurationInM = durationInM - breakDurationInM + extraPaidTimeInM;
  return { ...known, durationInM, extraPaidTimeInM, paidDurationInM };
}

/** What a manager has to look at before the hours are paid. */
export function findClockingIssue(shift: Shift, now: number): EventText | undefined {
  const { memberId, startsAt, isDraft, isCancelled, isStandby } = shift;
  if (!memberId || startsAt > now || isDraft || isCancelled || isStandby) return undefined;
  const clocking = readClocking(shift, now);
  if (clocking.status === EventClockingStatus.VALIDATED) return undefined;
  if (!clocking.in?.at) return EventText.ABSENT;
  if (clocking.in.inZone === false) return EventText.IRREGULAR_LOCATION;
  if (clocking.out?.updatedBy === EntryUpdate.AUTO_PUNCH_OUT)
    return EventText.IRREGULAR_AUTO_PUNCH_OUT;
  if (clocking.unpaidBreakNotTaken && clocking.out?.at) return EventText.IRREGULAR_UNPAID_BREAK;
  // What is near enough to the planned time was moved to it.
  return clocking.in.at > startsAt ? EventText.IRREGULAR_CLOCKING : undefined;
}
