import type { DateTime } from 'luxon';
import type { LeavePeriod } from '@/model/scheduling/leave/leaveRequestsService';
import { type CalendarDay, isSameDate } from '@/model/time/dates';
import { setTimeOfDay } from '@/model/time/wallClock';

/** What a form holds: each day keeps a time of day, also while it is taken whole. */
export type PickedPeriod = {
  fromDate: DateTime;
  toDate: DateTime;
  fromAllDay: boolean;
  toAllDay: boolean;
};

const moveTo = (date: DateTime, { year, month, day }: CalendarDay) =>
  date.set({ year, month, day });

/** The end follows a start that was moved behind it, on the same day at its own time if it can. */
function follow(fromDate: DateTime, toDate: DateTime): DateTime {
  if (toDate >= fromDate) return toDate;
  const sameDay = moveTo(toDate, fromDate);
  return sameDay < fromDate ? fromDate : sameDay;
}

export function startOn({ fromDate, toDate }: PickedPeriod, day: CalendarDay) {
  const moved = moveTo(fromDate, day);
  return { fromDate: moved, toDate: follow(moved, toDate) };
}

export function startAt({ fromDate, toDate }: PickedPeriod, minutes: number) {
  const moved = setTimeOfDay(fromDate, minutes);
  return { fromDate: moved, toDate: follow(moved, toDate) };
}

export const endOn = ({ toDate }: PickedPeriod, day: CalendarDay) => ({
  toDate: moveTo(toDate, day),
});
export const endAt = ({ toDate }: PickedPeriod, minutes: number) => ({
  toDate: setTimeOfDay(toDate, minutes),
});

/** Takes the last day whole or up to a time. A shift until midnight has no part of the day that begins then. */
export function turnEnd({ fromDate, toDate, toAllDay }: PickedPeriod) {
  const last = toDate.minus(1);
  const isBefore = !toAllDay && last > fromDate && !isSameDate(last, toDate);
  return { toAllDay: !toAllDay, toDate: isBefore ? last : toDate };
}

/** The leave itself: whole days last from midnight to midnight. */
export const readPeriod = ({
  fromDate,
  toDate,
  fromAllDay,
  toAllDay,
}: PickedPeriod): LeavePeriod => ({
  from: fromAllDay ? fromDate.startOf('day') : fromDate,
  to: toAllDay ? toDate.endOf('day') : toDate,
  fromAllDay,
  toAllDay,
});
