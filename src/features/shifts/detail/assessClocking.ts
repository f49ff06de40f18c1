import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';

/** What is left to settle about the hours of a shift, by the device's clock. */
export function assessClocking({
  clocking,
  isClockingLocked,
  isClockingValidated,
  startsAt,
}: ScheduleEvent) {
  const hasStarted = startsAt < Date.now();
  const isAbsent = clocking ? clocking.getIsAbsent(startsAt) : hasStarted;
  // Two shifts in a row are clocked as one.
  const isMissed = isAbsent && !clocking?.consecutiveShiftParentId;
  return {
    hasStarted,
    isAbsent,
    canValidate: !isClockingValidated && (isMissed || !!clocking?.hasOutAt),
    canAdjust: !isClockingLocked && (hasStarted || !!clocking?.hasClocking),
  };
}
