import { type EventClocking, EventClockingStatus } from '@/model/scheduling/clocking/EventClocking';
import {
  EntryUpdate,
  type EventClockingEntry,
} from '@/model/scheduling/clocking/EventClockingEntry';
import { EventText } from '@/model/scheduling/event/EventText';
import type { Json } from '../../frame/Json';
import type { Shift } from './Shift';

const MINUTE = 60_000;

type Entry = Json<EventClockingEntry>;

const minutesBetween = (from: Entry | undefined, to: Entry | undefined): number =>
  from?.at && to?.at ? Math.round((to.at - from.at) / MINUTE) : 0;

/** What has been clocked by now, with what it adds up to. */
export function readClocking(shift: Shift, now: number): Json<EventClocking> {
  const { clocking = {}, settings } = shift;
  const untilNow = (entry: Entry = {}): Entry =>
    (entry.originalAt ?? entry.at ?? Infinity) <= now ? entry : { formId: entry.formId };
  const start = untilNow(clocking.in);
  const end = untilNow(clocking.out);
  const breaks = (clocking.breaks ?? [])
    .map((pause) => ({ ...pause, in: untilNow(pause.in), out: untilNow(pause.out) }))
    .filter((pause) => pause.in.at);
  const known = { ...clocking, in: start, out: end, breaks };
  if (!end.at) return known;

  const durationInM = minutesBetween(start, end);
  const breakDurationInM = breaks
    .filter(({ isPaying }) => !isPaying)
    .reduce((sum, pause) => sum + minutesBetween(pause.in, pause.out), 0);
  const paidDurationInM = durationInM - breakDurationInM + (settings?.extraPaidTimeInM ?? 0);
  return { ...known, durationInM, breakDurationInM, paidDurationInM };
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
