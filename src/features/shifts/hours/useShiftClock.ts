import { useLocalization } from '@/model/formatting/useLocalization';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { readInstant } from '@/model/time/instants';

/** Writes times as the clock on the wall of the workplace shows them, planned and punched ones alike. */
export function useShiftClock({ timeZone }: Pick<ScheduleEvent, 'timeZone'>) {
  const { formatTime } = useLocalization();
  return (at: number | null | undefined) =>
    at ? formatTime(readInstant(at, timeZone)) : undefined;
}
