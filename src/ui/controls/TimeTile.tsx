import { DateTime } from 'luxon';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/formatting/useLocalization';
import { getTimeOfDay } from '@/model/time/wallClock';
import { TimeOfDayTile, type TimeOfDayTileProps } from './TimeOfDayTile';

interface Props extends Pick<TimeOfDayTileProps, 'title' | 'endAdornment' | 'onPick'> {
  /** Shown and picked by the clock of its own zone. */
  time?: DateTime;
  /** What the picker proposes where there is no time yet; now when absent. */
  proposed?: DateTime;
}

/** A time by the company's clock format. It tells only of another time of day than the one that was there. */
export function TimeTile({ time, proposed = DateTime.local(), onPick, ...tile }: Props) {
  const { formatTime } = useLocalization();
  const { timeFormat } = useCurrentGroup() ?? {};
  const minutes = getTimeOfDay(time ?? proposed);
  return (
    <TimeOfDayTile
      {...tile}
      label={time && formatTime(time)}
      minutes={minutes}
      is24Hour={!timeFormat?.includes('a')}
      onPick={(picked) => {
        // A punch keeps its seconds, and its side of a clock change.
        if (!time || picked !== minutes) onPick(picked);
      }}
    />
  );
}
