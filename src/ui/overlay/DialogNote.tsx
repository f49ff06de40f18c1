import type { Ref } from 'react';
import type { TextInput } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { TextField } from '../form/TextField';

const LIMIT = 500;

interface Props {
  inputRef: Ref<TextInput>;
  value: string;
  onChange: (note: string) => void;
  optional: boolean;
  placeholder?: string;
}

export function DialogNote({ inputRef, value, onChange, optional, placeholder }: Props) {
  const { t } = useTranslation();
  return (
    <TextField
      inputRef={inputRef}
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
