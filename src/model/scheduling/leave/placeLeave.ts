import { readInstant } from '@/model/time/instants';
import type { LeaveRequest } from './LeaveRequest';

type Period = Pick<LeaveRequest, 'from' | 'to' | 'fromAllDay' | 'toAllDay' | 'timeZone'>;

/** From when to when somebody is missing, by the calendar and the clock of the company. */
export function placeLeave(
  { from, to, fromAllDay, toAllDay, timeZone }: Period,
  companyZone: string | undefined,
) {
  /** The same day wherever it was picked. */
  const readDay = (ms: number) =>
    readInstant(ms, timeZone ?? companyZone).setZone(readInstant(ms, companyZone).zone, {
      keepLocalTime: true,
    });
  return {
    from: fromAllDay ? readDay(from).startOf('day') : readInstant(from, companyZone),
    to: toAllDay ? readDay(to).endOf('day') : readInstant(to, companyZone),
  };
}
