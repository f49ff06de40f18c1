import type { DateTime, DateTimeFormatOptions } from 'luxon';
import { useState } from 'react';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { CalendarDay } from '@/model/time/dates';
import { ValueTile } from './ValueTile';
import { DayPicker } from './DayPicker';

interface Props {
  title: string;
  /** Stands there while there is no day. */
  placeholder?: string;
  /** Shown and picked by the calendar of its own zone. */
  day?: DateTime;
  format?: DateTimeFormatOptions;
  /** The first and the last that can be picked. */
  earliest?: DateTime;
  latest?: DateTime;
  /** Draws an arrow that says so. */
  hasArrow?: boolean;
  onPick: (day: CalendarDay) => void;
}

export function DayTile({ title, placeholder, day, format, hasArrow = false, ...picker }: Props) {
  const { formatDate } = useLocalization();
  const [isPicking, setIsPicking] = useState(false);
  return (
    <>
      <ValueTile
        arrow={hasArrow ? 'down' : undefined}
        title={title}
        placeholder={placeholder}
        label={day && formatDate(day, format)}
        onPress={() => setIsPicking(true)}
      />
      <DayPicker {...picker} day={day} isVisible={isPicking} onClose={() => setIsPicking(false)} />
    </>
  );
}
