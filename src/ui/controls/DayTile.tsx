import type { DateTime, DateTimeFormatOptions } from 'luxon';
import { useState } from 'react';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import type { CalendarDay } from '@/model/time/dates';
import { ClockingField } from './ClockingField';
import { DatePicker } from './DatePicker';
import { SelectField } from './SelectField';

interface Props {
  title: string;
  /** Shown and picked by the calendar of its own zone. */
  day?: DateTime;
  format?: DateTimeFormatOptions;
  /** The first that can be picked. */
  earliest?: DateTime;
  /** Draws an arrow that says so. */
  hasArrow?: boolean;
  onPick: (day: CalendarDay) => void;
}

/** The picker knows the device's zone only. No clock changes at noon. */
const toPicker = ({ year, month, day }: DateTime): Date => new Date(year, month - 1, day, 12);

export function DayTile({ title, day, format, earliest, hasArrow = false, onPick }: Props) {
  const { formatDate } = useLocalization();
  const [isPicking, setIsPicking] = useState(false);
  const close = () => setIsPicking(false);
  const Tile = hasArrow ? SelectField : ClockingField;
  return (
    <>
      <Tile
        title={title}
        label={day && formatDate(day, format)}
        onPress={() => setIsPicking(true)}
      />
      <DatePicker
        date={day && toPicker(day)}
        minimumDate={earliest && toPicker(earliest)}
        isVisible={isPicking}
        onConfirm={(date) => {
          close();
          onPick({ year: date.getFullYear(), month: date.getMonth() + 1, day: date.getDate() });
        }}
        onCancel={close}
      />
    </>
  );
}
