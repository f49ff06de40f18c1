import type { ScheduleAvailabilityTimeFrame } from '@/model/scheduling/availability/scheduleAvailability';
import { NUMBER_OF_MINUTES_PER_DAY } from '@/model/time/units';

const toPercent = (minutes: number) => Math.ceil((minutes / NUMBER_OF_MINUTES_PER_DAY) * 100);

/** Where a time of the day lies on a bar that is as wide as the day, in percent. */
export const useAvailabilityTimeFrameData = ({
  start,
  end,
}: Pick<ScheduleAvailabilityTimeFrame, 'start' | 'end'>) => ({
  position: { left: toPercent(start), size: toPercent(end - start) },
});
