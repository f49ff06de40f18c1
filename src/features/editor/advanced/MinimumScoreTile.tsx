import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import type { ValueTileProps } from '@/ui/controls/ValueTile';
import { useFormValue } from '@/ui/form/useForm';
import type { EventForm } from '../values/EventManageFormValues';

const MINIMUM_SCORE_OPTIONS = [0, 0.5, 1, 1.5, 2, 2.5, 3, 3.5, 4, 4.5, 5];

interface Props extends Pick<ValueTileProps, 'disabled'> {
  form: EventForm;
  title: string;
}

/** How well somebody must be rated to be invited, in stars; the form counts half ones. */
export function MinimumScoreTile({ form, ...tile }: Props) {
  const stars = useFormValue(form, 'invitationSettings').minimumRating / 2;
  return (
    <ChoiceTile
      {...tile}
      label={String(stars)}
      options={MINIMUM_SCORE_OPTIONS}
      describe={(score) => `${score} ★`}
      isMarked={(score) => score === stars}
      onChoose={(score) => form.setFieldValue('invitationSettings.minimumRating', score * 2)}
    />
  );
}
