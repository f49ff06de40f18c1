import type { DateTime } from 'luxon';
import { toMondayFirstDay, toSundayFirstWeekday } from '../weekdays';

/** The rules count days from Monday, 0. */
export const sundayFirstDayToRRuleDay = toMondayFirstDay;
export const isoDayToRRuleDay = (isoDay: number): number => isoDay - 1;
export const rRuleDayToIsoDay = (day: number): number => day + 1;
export const rRuleDayToSundayFirstDay = (day: number): number => toSundayFirstWeekday(day + 1);

/** A rule begins with a day, which the rule engine takes for one in UTC. */
export const toRuleDate = ({ year, month, day }: DateTime): Date =>
  new Date(Date.UTC(year, month - 1, day));
