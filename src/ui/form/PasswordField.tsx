import { type Ref, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { IconButton } from '../IconButton';
import { theme } from '../theme';
import { TextField, type TextFieldProps } from './TextField';

interface Props extends Pick<
  TextFieldProps,
  | 'textAffix'
  | 'value'
  | 'multiline'
  | 'onTextChange'
  | 'onSubmitEditing'
  | 'extraProps'
  | 'nextTextField'
> {
  ref?: Ref<TextInput>;
}

/** Password managers fill in the stored password, unless `extraProps` ask for a new one with
 * `autoComplete: 'new-password'`. */
export function PasswordField({ extraProps, ref, ...rest }: Props) {
  const { t } = useTranslation();
  const [shown, setShown] = useState(false);
  const label = t(shown ? 'common:hide' : 'shared:actions.showPassword');
  // A new one stands beside the old one or its repetition.
  const isNew = extraProps?.autoComplete === 'new-password';
  return (
    <TextField
      {...rest}
      inputRef={ref}
      onBlur={extraProps?.onBlur}
      extraProps={{
        autoComplete: 'current-password',
        ...extraProps,
        autoCorrect: false,
        secureTextEntry: !shown,
      }}
      endAdornment={
        <IconButton
          icon={shown ? 'material-community/eye-off' : 'material-community/eye'}
          label={isNew ? `${label}: ${rest.textAffix}` : label}
          color={theme.colors.grey[700]}
          onPress={() => setShown(!shown)}
          style={styles.eye}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  eye: { marginRight: -8 },
});
