import { keepPreviousData } from '@tanstack/react-query';
import type { DateTime } from 'luxon';
import { timeZone } from '@/http/locale';
import { useRead } from '@/http/useRead';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import { getDatesBetweenDates } from '@/model/time/dates';
import { wallClockIn } from '@/model/time/wallClock';

/** As both the company's calendar and the one on the screen write it. */
const keyOf = (day: DateTime): string => day.toISODate() ?? '';

/** When a member can work in a month: the days of the company's calendar, wherever somebody looks at them. */
export function useMonthAvailability(memberId: string, month: DateTime) {
  const { getDates, getScheduleAvailabilities, queries } = useAvailabilitiesApi();
  const zone = useCurrentGroup()?.timeZone ?? timeZone();
  const there = wallClockIn(month, zone);
  const first = (there.isValid ? there : month).startOf('month');
  // With its neighbours, which are there already when somebody turns to them.
  const start = first.minus({ months: 1 });
  const end = first.plus({ months: 1 }).endOf('month');
  const from = start.toMillis();
  const to = end.toMillis();
  const forMemberIds = [memberId];
  const byDay = <T>(find: (day: DateTime) => T): Record<string, T> =>
    Object.fromEntries(getDatesBetweenDates(start, end).map((day) => [keyOf(day), find(day)]));
  const shared = { whileFocused: true, placeholderData: keepPreviousData };

  const frames = useRead({
    queryKey: [queries.base, 'calendar', 'frames', memberId, from],
    queryFn: async () => {
      const answer = await getScheduleAvailabilities({
        fromDate: from,
        toDate: to,
        forMemberIds,
        timeZone: first.zoneName ?? zone,
        includeRelationships: false,
      });
      // The service numbers the days of each year anew.
      return byDay(({ ordinal }) => answer[memberId]?.days?.[ordinal] ?? []);
    },
    ...shared,
  });
  const exceptions = useRead({
    queryKey: [queries.base, 'calendar', 'exceptions', memberId, from],
    queryFn: async () => {
      const answer = await getDates({ from, to, forMemberIds });
      const starts = new Set(answer.availabilities?.map((one) => keyOf(one.fromDateDateTime)));
      return byDay((day) => starts.has(keyOf(day)));
    },
    ...shared,
  });
  const missing = [frames, exceptions].filter(({ data }) => data?.[keyOf(first)] === undefined);
  const error = missing.find((read) => read.error)?.error;
  return {
    /** Absent until they are known. */
    framesOn: (day: DateTime) => frames.data?.[keyOf(day)],
    startsException: (day: DateTime) => !!exceptions.data?.[keyOf(day)],
    /** Why something of this month could not be had. */
    failure: error && {
      error,
      refresh: async () => {
        await Promise.all(missing.map((read) => read.refresh()));
      },
    },
  };
}
