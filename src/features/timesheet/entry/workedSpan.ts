import type { DateTime } from 'luxon';
import { isSameDate } from '@/model/time/dates';
import { getTimeOfDay, nextTimeOfDay, setTimeOfDay } from '@/model/time/wallClock';

/** From when to when somebody has worked; without an end they still do. */
export type WorkedSpan = { startsAt: DateTime; endsAt?: DateTime };

/** The end at its time of day after another start. */
function follow(startsAt: DateTime, endsAt: DateTime | undefined): DateTime | undefined {
  if (!endsAt) return undefined;
  const minutes = getTimeOfDay(endsAt);
  // Who picks the end as the start has not finished yet: the form then asks for a longer time.
  if (minutes === getTimeOfDay(startsAt)) return startsAt;
  const moved = nextTimeOfDay(startsAt, minutes);
  return isSameDate(moved, endsAt) ? endsAt : moved;
}

/** Both times of day stay, on another day. */
export function moveToDay({ startsAt, endsAt }: WorkedSpan, day: DateTime): WorkedSpan {
  if (isSameDate(day, startsAt)) return { startsAt, endsAt };
  const start = setTimeOfDay(day, getTimeOfDay(startsAt));
  return { startsAt: start, endsAt: endsAt && nextTimeOfDay(start, getTimeOfDay(endsAt)) };
}

export function startAt({ startsAt, endsAt }: WorkedSpan, minutes: number): WorkedSpan {
  const start = setTimeOfDay(startsAt, minutes);
  return { startsAt: start, endsAt: follow(start, endsAt) };
}

export const endAt = ({ startsAt }: WorkedSpan, minutes: number): WorkedSpan => ({
  startsAt,
  endsAt: nextTimeOfDay(startsAt, minutes),
});
