import { minutesToDuration } from '@/model/time/instants';
import { LengthTile } from '@/ui/controls/LengthTile';

interface Props {
  title: string;
  minutes: number;
  choices: readonly number[];
  onChange: (minutes: number) => void;
}

/** A `LengthTile` for what is counted in minutes. */
export const MinutesTile = ({ title, minutes, choices, onChange }: Props) => (
  <LengthTile
    title={title}
    length={minutesToDuration(minutes)}
    options={choices.map((choice) => minutesToDuration(choice))}
    onChoose={(length) => onChange(length.as('minutes'))}
  />
);
