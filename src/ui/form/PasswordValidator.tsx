import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import {
  DIGIT_REGEX,
  LOWERCASE_REGEX,
  SYMBOL_REGEX,
  UPPERCASE_REGEX,
} from '@/model/validation/patterns';
import { Validators } from '@/model/validation/Validators';
import { useField } from './FieldContext';
import { FieldMessage } from './FieldMessage';
import { PasswordValidatorCheck } from './PasswordValidatorCheck';

interface Props {
  /** That of the `FormField` around it when absent. */
  password?: string;
  /** Judges an empty password too. */
  touched: boolean;
}

const MIN_LENGTH = 8;

/** Shows line by line what a new password still lacks. */
export function PasswordValidator({ password: given, touched }: Props) {
  const { t } = useTranslation();
  const { value = '' } = useField<string>();
  const password = given ?? value;
  const checks = [
    [password.length >= MIN_LENGTH, t('validationErrors.minLength', { min: MIN_LENGTH })],
    [LOWERCASE_REGEX.test(password), t('validationErrors.lowercase')],
    [UPPERCASE_REGEX.test(password), t('validationErrors.uppercase')],
    [DIGIT_REGEX.test(password), t('validationErrors.number')],
    [SYMBOL_REGEX.test(password), t('validationErrors.symbol')],
  ] as const;
  return (
    <View style={styles.list}>
      {checks.map(([isValid, text]) => (
        <PasswordValidatorCheck
          key={text}
          isActive={touched || password !== ''}
          isValid={isValid}
          text={text}
        />
      ))}
      {checks.every(([isValid]) => isValid) && Validators.passwordSOC2(password) && (
        // A letter with an accent, for instance, passes each check and is refused nevertheless.
        <FieldMessage error>{t('validationErrors.passwordSOC2')}</FieldMessage>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 4, marginTop: 12 } });
