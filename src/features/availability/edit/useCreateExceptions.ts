import type { DateTime } from 'luxon';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import type { DateAvailability } from '@/model/scheduling/availability/DateAvailability';
import { useMembersAvailabilitiesApi } from '@/model/scheduling/availability/MembersAvailabilitiesApi';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { TimeFrame } from '@/model/time/TimeFrame';
import { setTimeOfDay } from '@/model/time/wallClock';
import { isSameText } from '@/ui/form/isSameText';
import { useCreate } from '@/ui/form/useCreate';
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
    !!exception.available === available &&
    isSameText(exception.note, note) &&
    // What was refused can be asked for anew.
    exception.approval?.status !== ApprovalStatus.REFUSED
  );
}

/** Enters the same hours on several days at once. */
export function useCreateExceptions(memberId: string, onDone: () => void) {
  const api = useAvailabilitiesApi();
  const memberApi = useMembersAvailabilitiesApi(memberId);
  return useCreate<NewExceptions, DateAvailability>({
    async load({ dates }) {
      const from = Math.min(...dates.map((day) => day.startOf('day').toMillis()));
      return (await api.getDates({ from, forMemberIds: [memberId] })).availabilities;
    },
    isFrom: (exception, asked) => asked.dates.some((day) => isOn(day, asked, exception)),
    async write(asked, made) {
      const { dates, available, timeFrame, note } = asked;
      const isAsked = (exception: DateAvailability) =>
        dates.some((day) => isOn(day, asked, exception));
      for (const { _id } of made.filter((one) => !isAsked(one)))
        await api.deleteDateAvailability(_id);
      const missing = dates.filter((day) => !made.some((one) => isOn(day, asked, one)));
      if (!missing.length) return;
      await memberApi.createDateAvailabilities({
        dates: missing.map((day) => day.startOf('day').toMillis()),
        fromInM: timeFrame.startInMin,
        toInM: timeFrame.endInMin,
        timeZone: dates[0]?.zoneName ?? 'utc',
        available,
        note,
      });
    },
    invalidates: keysOfAvailability,
    onDone,
  });
}
