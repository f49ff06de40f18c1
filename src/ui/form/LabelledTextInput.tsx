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
  ref?: Ref<TextInput>;
}

export const LabelledTextInput = ({ ref, ...rest }: Props) => (
  <TextField
    {...rest}
    inputRef={ref}
    onBlur={rest.extraProps?.onBlur}
    style={rest.multiline && styles.multiline}
  />
);

const styles = StyleSheet.create({ multiline: { minHeight: 120, alignItems: 'flex-start' } });
