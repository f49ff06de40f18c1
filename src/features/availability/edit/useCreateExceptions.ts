import type { DateTime } from 'luxon';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import type { DateAvailability } from '@/model/scheduling/availability/DateAvailability';
import { useMembersAvailabilitiesApi } from '@/model/scheduling/availability/MembersAvailabilitiesApi';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { TimeFrame } from '@/model/time/TimeFrame';
import { setTimeOfDay } from '@/model/time/wallClock';
import { useWrite } from '@/http/useWrite';
import { keysOfAvailability } from '../availabilityKeys';

export type NewExceptions = {
  /** One moment of each day, by the company's calendar: the same day wherever somebody enters it. */
  dates: readonly DateTime[];
  available: boolean;
  timeFrame: TimeFrame;
  note: string;
};

/** Whether the exception is the one that was asked for on that day. */
function isOn(
  day: DateTime,
  { available, timeFrame, note }: NewExceptions,
  exception: DateAvailability,
): boolean {
  const from = setTimeOfDay(day, timeFrame.startInMin).toMillis();
  const to = setTimeOfDay(day, timeFrame.endInMin).toMillis();
  return (
    exception.fromDate === from &&
    // A day ends with its last millisecond or with the next midnight.
    to - exception.toDate <= 1 &&
    exception.toDate <= to &&
    exception.available === available &&
    (exception.note ?? '') === note &&
    // What was refused can be asked for anew.
    exception.approval?.status !== ApprovalStatus.REFUSED
  );
}

/** Enters the same hours on several days at once, and only once. */
export function useCreateExceptions(memberId: string, onDone: () => void) {
  const api = useAvailabilitiesApi();
  const memberApi = useMembersAvailabilitiesApi(memberId);
  return useWrite<[NewExceptions], unknown>({
    write: ({ dates, available, timeFrame, note }) =>
      memberApi.createDateAvailabilities({
        dates: dates.map((day) => day.startOf('day').toMillis()),
        fromInM: timeFrame.startInMin,
        toInM: timeFrame.endInMin,
        timeZone: dates[0]?.zoneName ?? 'utc',
        available,
        note,
      }),
    async findAnswer(asked) {
      const times = asked.dates.map((day) => day.startOf('day').toMillis());
      const { availabilities } = await api.getDates({
        from: Math.min(...times),
        forMemberIds: [memberId],
      });
      const isThere = asked.dates.every((day) =>
        availabilities.some((exception) => isOn(day, asked, exception)),
      );
      return isThere || undefined;
    },
    invalidates: keysOfAvailability,
    onDone,
  });
}
