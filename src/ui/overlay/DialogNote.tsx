import { useTranslation } from '@/i18n/useTranslation';
import { TextField } from '../form/TextField';

const LIMIT = 500;

interface Props {
  value: string;
  onChange: (note: string) => void;
  optional: boolean;
  placeholder?: string;
}

export function DialogNote({ value, onChange, optional, placeholder }: Props) {
  const { t } = useTranslation();
  return (
    <TextField
      multiline
      textAffix={`${t('fields.note')} ${optional ? t('fields.optional') : ''}`}
      placeholder={placeholder}
      value={value}
      onTextChange={onChange}
      extraProps={{ maxLength: LIMIT }}
      helperText={`${value.length} / ${LIMIT}`}
      helperTextAlign="right"
    />
  );
}
