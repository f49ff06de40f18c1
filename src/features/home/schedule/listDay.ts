import type { DateTime } from 'luxon';
import type { DayAttachment, Note } from '@/features/home/dayNotes/endpoints';
import type { TextKey } from '@/i18n/TextKey';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { ScheduleShiftOverTwoDaysDisplay } from '@/model/scheduling/event/ScheduleShiftOverTwoDaysDisplay';
import { isSameDay } from '@/model/time/dates';

export type DayRow =
  | { type: 'note'; value: Note }
  | { type: 'attachment'; value: DayAttachment }
  | { type: 'header'; value: TextKey }
  | { type: 'event'; value: ScheduleEventWithRelations };

const { BOTH, END } = ScheduleShiftOverTwoDaysDisplay;

/** A day as it is here and at the company: seen from elsewhere, that begins earlier or ends later. */
export function getDayBounds(day: DateTime, zone: string | undefined) {
  const there = day.setZone(zone || day.zone, { keepLocalTime: true });
  if (!there.isValid) return { from: day, to: day };
  return there < day ? { from: there, to: day } : { from: day, to: there };
}

const dateOf = ({ year, month, day }: DateTime) => (year * 100 + month) * 100 + day;

/** Whether a shift stands under a day; its own days are those of its zone. */
export function isOnDay(
  event: ScheduleEventWithRelations,
  day: DateTime,
  display: ScheduleShiftOverTwoDaysDisplay,
): boolean {
  const start = event.startsAtDateTime;
  if (display !== BOTH) return isSameDay(event.getAnchorDate(display), day);
  if (isSameDay(start, day)) return true;
  // One that ends at midnight has nothing to do with the day that begins.
  return dateOf(start) < dateOf(day) && dateOf(event.getAnchorDate(END)) >= dateOf(day);
}

/** The day's shifts in their order: the member's own, those that nobody has, and all others. */
export function listDay(
  events: ScheduleEventWithRelations[],
  day: DateTime,
  display: ScheduleShiftOverTwoDaysDisplay,
  memberId: string | undefined,
): DayRow[] {
  const own: DayRow[] = [{ type: 'header', value: 'schedule:myEvents' }];
  const open: DayRow[] = [{ type: 'header', value: 'schedule:availableShifts' }];
  const others: DayRow[] = [{ type: 'header', value: 'schedule:coworkers' }];
  for (const value of events) {
    if (!isOnDay(value, day, display)) continue;
    const section = value.isOpen ? open : value.memberId === memberId ? own : others;
    section.push({ type: 'event', value });
  }
  return [own, open, others].flatMap((section) => (section.length > 1 ? section : []));
}
