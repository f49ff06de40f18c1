import { HOUR } from '../../frame/durations';
import { weekOf } from '../calendar';
import type { Workplace } from '../perCompany';
import type { Shift } from './Shift';
import { shiftsOf } from './shifts';

/** Of work that began without a plan nobody knows how long it will last. */
export const plannedHours = ({ startsAt, endsAt, settings, fromPunch, hideEndsAt }: Shift) =>
  fromPunch && hideEndsAt ? 0 : (endsAt - startsAt) / HOUR - (settings?.breakPeriodInM ?? 0) / 60;

/** What counts as work in the week of that moment. */
export function shiftsInWeek(place: Workplace, at: number): Shift[] {
  const week = weekOf(place.company, at);
  const [from, to] = [week.toMillis(), week.plus({ weeks: 1 }).toMillis()];
  return shiftsOf(place).filter(
    ({ startsAt, memberId, isDraft, isCancelled }) =>
      memberId && !isDraft && !isCancelled && startsAt >= from && startsAt < to,
  );
}

export const workingHoursIn = (place: Workplace, memberId: string, at: number): number =>
  sumHours(shiftsInWeek(place, at).filter((shift) => shift.memberId === memberId));

export const sumHours = (shifts: Shift[]): number =>
  shifts.reduce((sum, shift) => sum + plannedHours(shift), 0);
