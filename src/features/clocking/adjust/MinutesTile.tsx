import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { minutesToDuration } from '@/model/time/instants';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';

interface Props {
  title: string;
  minutes: number;
  choices: readonly number[];
  onChange: (minutes: number) => void;
}

/** A length out of those that the company knows. */
export function MinutesTile({ title, minutes, choices, onChange }: Props) {
  const { formatDuration } = useLocalization();
  const write = (length: number) => formatDuration(minutesToDuration(length));
  return (
    <ChoiceTile
      title={title}
      label={write(minutes)}
      options={choices}
      describe={write}
      isMarked={(length) => length === minutes}
      onChoose={onChange}
    />
  );
}
