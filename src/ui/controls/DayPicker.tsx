import type { DateTime } from 'luxon';
import type { CalendarDay } from '@/model/time/dates';
import { DatePicker } from './DatePicker';

interface Props {
  isVisible: boolean;
  /** From which it starts, by the calendar of its own zone; today when absent. */
  day?: DateTime;
  /** The first and the last that can be picked. */
  earliest?: DateTime;
  latest?: DateTime;
  onPick: (day: CalendarDay) => void;
  onClose: () => void;
}

/**
 * The picker knows the device's zone only. No clock changes at noon, and after a flight, when the app still
 * goes by the old zone, it is the same day.
 */
const toPicker = ({ year, month, day }: DateTime): Date => new Date(year, month - 1, day, 12);

/** Asks for a day of the calendar, which is the same in every zone. */
export const DayPicker = ({ isVisible, day, earliest, latest, onPick, onClose }: Props) => (
  <DatePicker
    date={day && toPicker(day)}
    minimumDate={earliest && toPicker(earliest)}
    maximumDate={latest && toPicker(latest)}
    isVisible={isVisible}
    onConfirm={(date) => {
      onClose();
      onPick({ year: date.getFullYear(), month: date.getMonth() + 1, day: date.getDate() });
    }}
    onCancel={onClose}
  />
);
