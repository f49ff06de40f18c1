import { useState } from 'react';
import { useField } from './FieldContext';
import { TextField } from './TextField';

interface Props {
  label: string;
  value: number | null;
  editable?: boolean;
  /** Gets nothing while the field is empty. */
  onChange: (value: number | null) => void;
}

/** How many of something there are. Once left, it shows what its owner has made of the number. */
export function WholeNumberField({ label, value, editable = true, onChange }: Props) {
  const field = useField();
  const [typed, setTyped] = useState<string>();
  return (
    <TextField
      textAffix={label}
      value={typed ?? String(value ?? '')}
      extraProps={{
        editable,
        inputMode: 'numeric',
        maxLength: 4,
        autoCorrect: false,
        spellCheck: false,
      }}
      onTextChange={(text) => {
        const digits = text.replace(/\D/g, '');
        setTyped(digits);
        onChange(digits ? Number(digits) : null);
      }}
      onBlur={() => {
        setTyped(undefined);
        field.onBlur();
      }}
    />
  );
}
