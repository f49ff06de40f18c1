import { useLocalization } from '@/model/formatting/useLocalization';
import { minutesToDuration } from '@/model/time/instants';
import { TimeOfDayTile } from './TimeOfDayTile';

interface Props {
  title: string;
  minutes: number;
  onChange: (minutes: number) => void;
}

/** Hours and minutes, picked as a time of day. */
export function DurationTile({ title, minutes, onChange }: Props) {
  const { formatDuration } = useLocalization();
  const label = formatDuration(minutesToDuration(minutes));
  return <TimeOfDayTile {...{ title, label, minutes }} onPick={onChange} />;
}
