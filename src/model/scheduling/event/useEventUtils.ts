import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { formatDurationToShort } from '@/model/time/formatDurationToShort';
import type { ScheduleEvent } from './ScheduleEvent';

/** The times of a shift as the open company writes them. */
export function useEventUtils() {
  const { formatTime } = useLocalization();
  const getFormattedStartsAt = (event: ScheduleEvent) => formatTime(event.startsAtDateTime);
  const getFormattedEndsAt = (event: ScheduleEvent) => formatTime(event.endsAtDateTime);
  return {
    getFormattedStartsAt,
    getFormattedEndsAt,
    getFormattedHours: (event: ScheduleEvent) =>
      `${getFormattedStartsAt(event)} - ${event.hideEndsAt ? '?' : getFormattedEndsAt(event)}`,
    getFormattedShortDuration: (
      event: ScheduleEvent,
      formats: Parameters<typeof formatDurationToShort>[1],
    ) => formatDurationToShort(event.duration, formats),
  };
}
