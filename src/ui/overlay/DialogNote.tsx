import { useTranslation } from '@/i18n/useTranslation';
import { hasThumb } from '@/platform/hasThumb';
import { TextField } from '../form/TextField';

const LIMIT = 500;

interface Props {
  value: string;
  onChange: (note: string) => void;
  optional: boolean;
  /** What the note is, where it is a certain one. */
  label?: string;
  /** Takes the place of the count. */
  error?: string;
  /** Whether the keyboard begins in it. */
  startsHere?: boolean;
}

export function DialogNote({ value, onChange, optional, label, error, startsHere = true }: Props) {
  const { t } = useTranslation();
  return (
    <TextField
      multiline
      textAffix={`${label ?? t('fields.note')} ${optional ? t('fields.optional') : ''}`}
      value={value}
      onTextChange={onChange}
      // A phone would raise its keyboard unasked.
      extraProps={{ maxLength: LIMIT, autoFocus: startsHere && !hasThumb }}
      error={!!error}
      helperText={error || `${value.length} / ${LIMIT}`}
      helperTextAlign={error ? 'left' : 'right'}
    />
  );
}
