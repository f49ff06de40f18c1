import type { DateTime, DateTimeFormatOptions } from 'luxon';
import { useState } from 'react';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import type { CalendarDay } from '@/model/time/dates';
import { ClockingField } from './ClockingField';
import { DayPicker } from './DayPicker';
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

export function DayTile({ title, day, format, earliest, hasArrow = false, onPick }: Props) {
  const { formatDate } = useLocalization();
  const [isPicking, setIsPicking] = useState(false);
  const Tile = hasArrow ? SelectField : ClockingField;
  return (
    <>
      <Tile
        title={title}
        label={day && formatDate(day, format)}
        onPress={() => setIsPicking(true)}
      />
      <DayPicker
        {...{ day, earliest, onPick }}
        isVisible={isPicking}
        onClose={() => setIsPicking(false)}
      />
    </>
  );
}
