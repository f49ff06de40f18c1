import { useCurrentGroup } from '@/model/account/SessionContext';
import { toCapFirstLetter } from '@/model/formatting/toCapFirstLetter';
import { getWeekDayNames } from '@/model/time/weekdays';

/** Weekdays in the order of the open company's week. */
export function useWeekDayAvailabilityUtil() {
  const order = useCurrentGroup()?.weekDaysList ?? [];
  return {
    /** `getDay` gives an item's day, 0 for Sunday. */
    sortDaysForCurrentGroup: <T>(items: readonly T[], getDay: (item: T) => number): T[] =>
      [...items].sort((a, b) => order.indexOf(getDay(a)) - order.indexOf(getDay(b))),

    /** Sunday first. */
    getWeekDaysNames: (locale: string): string[] =>
      getWeekDayNames('long', locale).map(toCapFirstLetter),
  };
}
