import { DateTime } from 'luxon';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { getTimeOfDay } from '@/model/time/wallClock';
import { TimeOfDayTile } from './TimeOfDayTile';

interface Props {
  title: string;
  /** Shown and picked by the clock of its own zone. */
  time?: DateTime;
  /** Gets another time of day than the one that was there. */
  onPick: (minutes: number) => void;
}

export function TimeTile({ title, time, onPick }: Props) {
  const { formatTime } = useLocalization();
  const { timeFormat } = useCurrentGroup() ?? {};
  const minutes = getTimeOfDay(time ?? DateTime.local());
  return (
    <TimeOfDayTile
      title={title}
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
