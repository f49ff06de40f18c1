import { DateTime } from 'luxon';
import { useState } from 'react';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/formatting/useLocalization';
import { getTimeOfDay, onAnyDay } from '@/model/time/wallClock';
import { DatePicker } from './DatePicker';
import { ValueTile, type ValueTileProps } from './ValueTile';

interface Props extends Pick<ValueTileProps, 'title' | 'endAdornment'> {
  /** Shown and picked by the clock of its own zone. */
  time?: DateTime;
  /** What the picker proposes where there is no time yet; now when absent. */
  proposed?: DateTime;
  onPick: (minutes: number) => void;
}

/** A time by the company's clock format. It tells only of another time of day than the one that was there. */
export function TimeTile({ time, proposed = DateTime.local(), onPick, ...tile }: Props) {
  const { formatTime } = useLocalization();
  const { timeFormat } = useCurrentGroup() ?? {};
  const [isPicking, setIsPicking] = useState(false);
  const is24Hour = !timeFormat?.includes('a');
  const minutes = getTimeOfDay(time ?? proposed);
  const close = () => setIsPicking(false);
  return (
    <>
      <ValueTile {...tile} label={time && formatTime(time)} onPress={() => setIsPicking(true)} />
      <DatePicker
        mode="time"
        is24Hour={is24Hour}
        locale={is24Hour ? 'en_GB' : 'en_US'}
        date={onAnyDay(minutes).toJSDate()}
        isVisible={isPicking}
        onConfirm={(date) => {
          close();
          const picked = getTimeOfDay(DateTime.fromJSDate(date, { zone: 'utc' }));
          // A punch keeps its seconds, and its side of a clock change.
          if (!time || picked !== minutes) onPick(picked);
        }}
        onCancel={close}
      />
    </>
  );
}
