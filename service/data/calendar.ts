import { DateTime } from 'luxon';
import { setTimeOfDay } from '@/model/time/wallClock';
import type { Company } from './companies';

/** An instant as the clock on the company's wall shows it. */
export const atCompany = ({ group }: Company, ms: number): DateTime =>
  DateTime.fromMillis(ms, { zone: group.timeZone });

/** The first day of the company's week. */
export function weekOf(company: Company, ms: number): DateTime {
  const day = atCompany(company, ms).startOf('day');
  return day.minus({ days: (day.weekday - (company.group.startOfWeek ?? 0) + 7) % 7 });
}

/** The moment of the day when a clock shows "06:30". */
export function timeOf(day: DateTime, time: string): number {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return setTimeOfDay(day, hours * 60 + minutes).toMillis();
}

/** Both ends of a piece of work; one that ends no later than it starts lasts until the next day. */
export function spanOf(day: DateTime, from: string, to: string) {
  const endsOn = to > from ? day : day.plus({ days: 1 });
  return { startsAt: timeOf(day, from), endsAt: timeOf(endsOn, to) };
}
