import type { DateTime } from 'luxon';
import type { TextKey } from '@/i18n/TextKey';
import { remember } from '@/model/remember';
import { getAnchor } from '@/model/scheduling/event/getAnchorDate';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { ScheduleShiftOverTwoDaysDisplay } from '@/model/scheduling/event/ScheduleShiftOverTwoDaysDisplay';
import type { LeaveRequestWithRelations } from '@/model/scheduling/leave/LeaveRequestWithRelations';
import { placeLeave } from '@/model/scheduling/leave/placeLeave';
import type { DayAttachment, Note } from '../dayNotes/endpoints';

export type DayRow =
  | { type: 'note'; value: Note }
  | { type: 'attachment'; value: DayAttachment }
  | { type: 'header'; value: TextKey }
  | { type: 'leaveRequest'; value: LeaveRequestWithRelations }
  | { type: 'event'; value: ScheduleEventWithRelations };

const { BOTH } = ScheduleShiftOverTwoDaysDisplay;

/** The calendar day as it is in another zone, or where it is known from if nobody knows that zone. */
function readDayIn(day: DateTime, zone: string): DateTime {
  const there = day.setZone(zone || day.zone, { keepLocalTime: true });
  return there.isValid ? there.startOf('day') : day;
}

/** A day as it is at the company and here, where shifts may have the zone of this place. */
export function getDayBounds(day: DateTime) {
  const here = readDayIn(day, 'default');
  return here < day ? { from: here, to: day } : { from: day, to: here };
}

/** Says whether a shift stands under the day, which is that of the shift's zone. */
function isOnDay(day: DateTime, display: ScheduleShiftOverTwoDaysDisplay) {
  // Reading the dates of a thousand shifts takes longer than the limits of one day.
  const getLimits = remember((zone: string) => {
    const there = readDayIn(day, zone);
    return { first: there.toMillis(), last: there.endOf('day').toMillis() };
  });
  return (event: ScheduleEventWithRelations): boolean => {
    const { first, last } = getLimits(event.timeZone ?? '');
    const anchor = getAnchor(event, display);
    const isUnderIt = anchor >= first && anchor <= last;
    // One that ends at midnight has nothing to do with the day that begins.
    return isUnderIt || (display === BOTH && event.startsAt < first && event.endsAt > first);
  };
}

/** The leave that touches a day of the company. */
export function listLeave(leaveRequests: LeaveRequestWithRelations[], day: DateTime): DayRow[] {
  const rows = leaveRequests
    .filter((leaveRequest) => {
      const { from, to } = placeLeave(leaveRequest, day.zoneName ?? undefined);
      return from < day.endOf('day') && to > day;
    })
    .map((value) => ({ type: 'leaveRequest' as const, value }));
  return rows.length ? [{ type: 'header', value: 'schedule:leaveRequests' }, ...rows] : [];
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
  for (const value of events.filter(isOnDay(day, display))) {
    const section = value.isOpen ? open : value.memberId === memberId ? own : others;
    section.push({ type: 'event', value });
  }
  return [own, open, others].flatMap((section) => (section.length > 1 ? section : []));
}
