import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';

/** What a correction of somebody's hours starts from: the punches, or the plan where nobody has punched. */
export function findHours({ clocking, settings, startsAt, endsAt }: ScheduleEvent) {
  const { in: start, out: end } = clocking ?? {};
  const hasPunched = !!start?.at || !!end?.at;
  /** Counted at the end of work: until then it is as planned, unless somebody has changed it. */
  const countedPreparationInM = hasPunched ? clocking?.extraPaidTimeInM : undefined;
  return {
    inAt: start?.at || startsAt,
    // Who is still at work is not clocked out by the way.
    outAt: end?.at || (hasPunched ? undefined : endsAt),
    breakInM: (hasPunched ? clocking?.breakDurationInM : settings?.breakPeriodInM) ?? 0,
    preparationInM: countedPreparationInM ?? (end?.at ? 0 : (settings?.extraPaidTimeInM ?? 0)),
  };
}
