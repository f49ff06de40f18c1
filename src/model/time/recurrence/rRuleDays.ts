import { toMondayFirstDay, toSundayFirstWeekday } from '../weekdays';

/** The rules count days from Monday, 0. */
export const sundayFirstDayToRRuleDay = toMondayFirstDay;
export const isoDayToRRuleDay = (isoDay: number): number => isoDay - 1;
export const rRuleDayToIsoDay = (day: number): number => day + 1;
export const rRuleDayToSundayFirstDay = (day: number): number => toSundayFirstWeekday(day + 1);
