import type { DateTime } from 'luxon';
import { wallClockIn } from '@/model/time/wallClock';
import type { LeaveRequest } from './LeaveRequest';

type Period = Pick<LeaveRequest, 'fromDateTime' | 'toDateTime' | 'fromAllDay' | 'toAllDay'>;

/** From when to when somebody is missing at the company: whole days are those of its calendar. */
export function placeLeave({ fromDateTime, toDateTime, fromAllDay, toAllDay }: Period, zone = '') {
  const read = (day: DateTime) => {
    const there = wallClockIn(day, zone);
    return there.isValid ? there : day;
  };
  return {
    from: fromAllDay ? read(fromDateTime).startOf('day') : fromDateTime,
    to: toAllDay ? read(toDateTime).endOf('day') : toDateTime,
  };
}
