import type { Ref } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { TextField, type TextFieldProps } from './TextField';

interface Props extends Pick<
  TextFieldProps,
  | 'textAffix'
  | 'value'
  | 'placeholder'
  | 'multiline'
  | 'onTextChange'
  | 'extraProps'
  | 'endAdornment'
  | 'nextTextField'
> {
  error?: string;
  ref?: Ref<TextInput>;
}

export const LabelledTextInput = ({ error, ref, ...rest }: Props) => (
  <TextField
    {...rest}
    inputRef={ref}
    helperText={error}
    error={Boolean(error)}
    onBlur={rest.extraProps?.onBlur}
    style={rest.multiline && styles.multiline}
  />
);

const styles = StyleSheet.create({ multiline: { minHeight: 120, alignItems: 'flex-start' } });
