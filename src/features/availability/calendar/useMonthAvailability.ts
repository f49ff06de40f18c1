import type { DateTime } from 'luxon';
import { timeZone } from '@/http/locale';
import { useRead } from '@/http/useRead';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import { wallClockIn } from '@/model/time/wallClock';

/** When a member can work in a month: the days of the company's calendar, wherever somebody looks at them. */
export function useMonthAvailability(memberId: string, month: DateTime) {
  const { queries } = useAvailabilitiesApi();
  const zone = useCurrentGroup()?.timeZone ?? timeZone();
  const there = wallClockIn(month, zone);
  const first = (there.isValid ? there : month).startOf('month');
  const from = first.toMillis();
  const to = first.endOf('month').toMillis();

  const readSchedule = useRead({
    ...queries.getScheduleAvailabilities({
      fromDate: from,
      toDate: to,
      forMemberIds: [memberId],
      timeZone: first.zoneName ?? zone,
      includeRelationships: false,
    }),
    whileFocused: true,
  });
  const readExceptions = useRead({
    ...queries.getDates({ from, to, forMemberIds: [memberId] }),
    whileFocused: true,
  });
  const missing = [readSchedule, readExceptions].filter(({ data }) => !data);
  const error = missing.find((read) => read.error)?.error;
  const days = readSchedule.data && (readSchedule.data[memberId]?.days ?? {});
  const starts = new Set(
    readExceptions.data?.availabilities?.map(({ fromDateDateTime }) =>
      fromDateDateTime.toISODate(),
    ),
  );
  return {
    /** Absent until the month is known. Its answer is about one year only, whose days are numbered. */
    framesOn: (day: DateTime) => days && (days[day.ordinal] ?? []),
    startsException: (day: DateTime) => starts.has(day.toISODate()),
    /** Why something of this month could not be had. */
    failure: error && {
      error,
      refresh: async () => {
        await Promise.all(missing.map((read) => read.refresh()));
      },
    },
  };
}
