import { DateTime } from 'luxon';
import { type ReactNode, useState } from 'react';
import { getTimeOfDay, onAnyDay } from '@/model/time/wallClock';
import { ClockingField } from './ClockingField';
import { DatePicker } from './DatePicker';
import type { ValueTileProps } from './ValueTile';

export interface TimeOfDayTileProps extends Pick<ValueTileProps, 'title' | 'label'> {
  endAdornment?: ReactNode;
  /** From which the picker starts. */
  minutes: number;
  is24Hour?: boolean;
  onPick: (minutes: number) => void;
}

/** Hours and minutes as a clock on the wall shows them, wherever that wall is. */
export function TimeOfDayTile({ minutes, is24Hour = true, onPick, ...tile }: TimeOfDayTileProps) {
  const [isPicking, setIsPicking] = useState(false);
  const close = () => setIsPicking(false);
  return (
    <>
      <ClockingField {...tile} onPress={() => setIsPicking(true)} />
      <DatePicker
        mode="time"
        is24Hour={is24Hour}
        locale={is24Hour ? 'en_GB' : undefined}
        date={onAnyDay(minutes).toJSDate()}
        isVisible={isPicking}
        onConfirm={(date) => {
          close();
          onPick(getTimeOfDay(DateTime.fromJSDate(date)));
        }}
        onCancel={close}
      />
    </>
  );
}
