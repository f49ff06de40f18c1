import type { DateTime } from 'luxon';
import { type CalendarDay, isSameDate } from './dates';
import { getTimeOfDay, nextTimeOfDay, setTimeOfDay } from './wallClock';

/** From when to when something lasts. People pick a day and two times of day; the end follows the start. */
export type TimeSpan = {
  startsAt: DateTime;
  /** Absent while it is not over. */
  endsAt?: DateTime;
};

/** The end at its time of day after another start. */
function follow(startsAt: DateTime, endsAt: DateTime): DateTime {
  const minutes = getTimeOfDay(endsAt);
  // Who picks the end as the start has not finished yet: the form then asks for a longer time.
  if (minutes === getTimeOfDay(startsAt)) return startsAt;
  const moved = nextTimeOfDay(startsAt, minutes);
  return isSameDate(moved, endsAt) ? endsAt : moved;
}

/** Both times of day stay, on another day. */
export function moveToDay<Span extends TimeSpan>(span: Span, day: CalendarDay): Span {
  if (isSameDate(day, span.startsAt)) return span;
  const { year, month, day: date } = day;
  const startsAt = span.startsAt.set({ year, month, day: date });
  const endsAt = span.endsAt && nextTimeOfDay(startsAt, getTimeOfDay(span.endsAt));
  return { ...span, startsAt, endsAt };
}

export function startAt<Span extends TimeSpan>(span: Span, minutes: number): Span {
  const startsAt = setTimeOfDay(span.startsAt, minutes);
  return { ...span, startsAt, endsAt: span.endsAt && follow(startsAt, span.endsAt) };
}

export const endAt = <Span extends TimeSpan>(span: Span, minutes: number): Span => ({
  ...span,
  endsAt: nextTimeOfDay(span.startsAt, minutes),
});
