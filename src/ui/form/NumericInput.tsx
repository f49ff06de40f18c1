import { useState } from 'react';
import { writeAmount } from '@/model/formatting/writeAmount';
import { useField } from './FieldContext';
import { parseDecimal } from './parseDecimal';
import { TextField, type TextFieldProps } from './TextField';

interface Props extends Pick<TextFieldProps, 'endAdornment' | 'placeholder' | 'nextTextField'> {
  label?: string;
  /** What screen readers call it where no label shows. */
  name?: string;
  value?: number | null;
  editable?: boolean;
  /** Gets nothing while the text holds no number. */
  onChange?: (value: number | null) => void;
}

/** An amount of money: what somebody types stays as it is. In a `FormField` it takes its value from there. */
export function NumericInput({
  label,
  name,
  value,
  editable = true,
  placeholder,
  onChange,
  ...rest
}: Props) {
  const field = useField<number | null>();
  const [typed, setTyped] = useState('');
  const number = (value === undefined ? field.value : value) ?? null;
  const written = number ? writeAmount(number) : '';
  return (
    <TextField
      {...rest}
      textAffix={label}
      value={parseDecimal(typed) === number ? typed : written}
      // What is typed takes the place of a zero.
      placeholder={number === 0 ? writeAmount(number) : placeholder}
      extraProps={{ editable, inputMode: 'decimal', 'aria-label': name }}
      onTextChange={(text) => {
        setTyped(text);
        (onChange ?? field.onChange)(parseDecimal(text));
      }}
    />
  );
}
