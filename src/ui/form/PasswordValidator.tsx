import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import {
  DIGIT_REGEX,
  LOWERCASE_REGEX,
  SYMBOL_REGEX,
  UPPERCASE_REGEX,
} from '@/model/organisation/validation/patterns';
import { PasswordValidatorCheck } from './PasswordValidatorCheck';

interface Props {
  password: string;
  /** Judges an empty password too. */
  touched: boolean;
}

const MIN_LENGTH = 8;

/** Shows line by line what a new password still lacks. */
export function PasswordValidator({ password, touched }: Props) {
  const { t } = useTranslation();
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
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 4 } });
