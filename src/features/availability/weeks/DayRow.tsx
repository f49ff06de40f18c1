import type { WeekDayAvailabilityDay } from '@/model/scheduling/availability/WeekDayAvailability';
import { ValueRow } from '@/ui/layout/ValueRow';
import { getFormattedWeekDayAvailabilityDay } from '../display/availabilityTexts';
import { DayAvailabilityLabel } from '../display/DayAvailabilityLabel';

/** A day of the week, with when the member can work on it. */
export const DayRow = ({ dayAvailability }: { dayAvailability: WeekDayAvailabilityDay }) => (
  <ValueRow
    title={getFormattedWeekDayAvailabilityDay(dayAvailability)}
    value={<DayAvailabilityLabel dayAvailability={dayAvailability} />}
  />
);
