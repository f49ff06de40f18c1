import { i18n } from '@/i18n/i18n';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import { useField } from '@/ui/form/FieldContext';

const MINIMUM_SCORE_OPTIONS = [0, 0.5, 1, 1.5, 2, 2.5, 3, 3.5, 4, 4.5, 5];

interface Props {
  title: string;
  disabled?: boolean;
}

/** How well somebody must be rated to be invited, in stars; the form around it counts half ones. */
export function MinimumScoreTile({ title, disabled }: Props) {
  const { value = 0, onSelect } = useField<number>();
  const stars = value / 2;
  return (
    <ChoiceTile
      title={title}
      disabled={disabled}
      label={i18n.writeNumber(stars)}
      options={MINIMUM_SCORE_OPTIONS}
      describe={(score) => `${i18n.writeNumber(score)} ★`}
      isMarked={(score) => score === stars}
      onChoose={(score) => onSelect(score * 2)}
    />
  );
}
