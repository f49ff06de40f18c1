import type { DateTime } from 'luxon';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { setTimeOfDay } from '@/model/time/wallClock';

type Times = { startsAt: DateTime; endsAt: DateTime };

/**
 * When a break begins for which somebody has picked a time of day, in minutes after the shift's start.
 * Nothing for a time at which the shift is over.
 */
export function placeBreak({ startsAt, endsAt }: Times, minutes: number): number | undefined {
  const sameDay = setTimeOfDay(startsAt, minutes);
  const at = sameDay < startsAt ? setTimeOfDay(startsAt.plus({ days: 1 }), minutes) : sameDay;
  if (at > endsAt) return undefined;
  return (at.toMillis() - startsAt.toMillis()) / NUMBER_OF_MILLISECONDS_PER_MINUTE;
}
