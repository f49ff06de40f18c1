import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { formatDurationToShort } from '@/model/time/formatDurationToShort';
import { formatEventHours } from './eventHours';
import type { ScheduleEvent } from './ScheduleEvent';

/** The times of a shift as the open company writes them. */
export function useEventUtils() {
  const { formatTime } = useLocalization();
  return {
    getFormattedStartsAt: (event: ScheduleEvent) => formatTime(event.startsAtDateTime),
    getFormattedEndsAt: (event: ScheduleEvent) => formatTime(event.endsAtDateTime),
    getFormattedHours: (event: ScheduleEvent) => formatEventHours(event, formatTime),
    getFormattedShortDuration: (
      event: ScheduleEvent,
      formats: Parameters<typeof formatDurationToShort>[1],
    ) => formatDurationToShort(event.duration, formats),
  };
}
