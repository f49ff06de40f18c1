import type { Duration } from 'luxon';
import { useLocalization } from '@/model/formatting/useLocalization';
import { ChoiceTile } from './ChoiceTile';

interface Props {
  title: string;
  /** Of the sheet, where it differs. */
  sheetTitle?: string;
  length?: Duration;
  options: readonly Duration[];
  onChoose: (length: Duration) => void;
}

/** A duration out of those that are offered; a `DurationTile` takes any. */
export function LengthTile({ length, ...tile }: Props) {
  const { formatDuration } = useLocalization();
  return (
    <ChoiceTile
      {...tile}
      label={length && formatDuration(length)}
      describe={(option) => formatDuration(option)}
      isMarked={(option) => option.toMillis() === length?.toMillis()}
    />
  );
}
