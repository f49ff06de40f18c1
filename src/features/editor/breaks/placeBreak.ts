import type { DateTime } from 'luxon';
import { withChanges } from '@/http/withChanges';
import type { Break } from '@/model/scheduling/event/Break';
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

type Breaks = { breakPeriodStartInM?: number; paidBreaks: Break[] };

/**
 * The breaks as the shift has them: one that would begin after its end may be at any time. The form
 * remembers when, for who moves a shift first changes its start and then its end.
 */
export function keepBreaks({ breakPeriodStartInM, paidBreaks }: Breaks, times: Times): Breaks {
  const lengthInM = times.endsAt.diff(times.startsAt).as('minutes');
  const isOutside = (startInM: number | undefined) => (startInM ?? 0) > lengthInM;
  return {
    breakPeriodStartInM: isOutside(breakPeriodStartInM) ? undefined : breakPeriodStartInM,
    paidBreaks: paidBreaks.map((one) =>
      isOutside(one.startInM) ? withChanges(one, { startInM: undefined }) : one,
    ),
  };
}
