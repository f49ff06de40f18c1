import { useTranslation } from '@/i18n/useTranslation';
import { TextField, type TextFieldProps } from '@/ui/form/TextField';

type Props = Pick<TextFieldProps, 'nextTextField' | 'onBlur'>;

/** Takes the email address or phone number of an account. */
export function UsernameField(props: Props) {
  const { t } = useTranslation();
  return (
    <TextField
      {...props}
      textAffix={t('login:fieldUsername')}
      extraProps={{
        autoComplete: 'username',
        autoCorrect: false,
        inputMode: 'email',
        returnKeyType: props.nextTextField && 'next',
        spellCheck: false,
        textContentType: 'username',
      }}
    />
  );
}
