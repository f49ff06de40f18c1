import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { type ErrorBody, HttpError } from '@/core/http/HttpError';
import type { LoginRoute } from '@/core/navigation/routes';
import { useAppContext } from '@/core/session/AppContext';
import { useSessionActions } from '@/core/session/useSessionActions';
import { useShowError } from '@/core/session/useShowError';
import { useTranslation } from '@/i18n/useTranslation';
import { loadPhoneNumbers } from '@/model/organisation/phoneNumbers';
import { BrandLogo } from '@/ui/BrandLogo';
import { Button } from '@/ui/Button';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { VersionFooter } from '@/ui/display/VersionFooter';
import { Form } from '@/ui/form/Form';
import { FormField } from '@/ui/form/FormField';
import { LabelledTextInput } from '@/ui/form/LabelledTextInput';
import { PasswordField } from '@/ui/form/PasswordField';
import { useForm } from '@/ui/form/useForm';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import type { LoginParams } from '../routes';
import { type LoginValues, validateLogin } from './validateLogin';

/** The service asks for a new password after too many wrong ones. */
const RESET_NEEDED = 1001;

type Props = NativeStackScreenProps<LoginParams, LoginRoute.Login>;

export default function LoginScreen({ route }: Props) {
  const { t } = useTranslation();
  const { sessionStateData } = useAppContext();
  const { login } = useSessionActions();
  const showError = useShowError();
  const passwordField = useRef<TextInput>(null);
  useEffect(() => void loadPhoneNumbers(), []);
  const [isBusy, setIsBusy] = useState(false);
  const [warning, setWarning] = useState<ErrorBody>();

  const form = useForm({
    initialValues: {
      emailOrPhone: route.params?.username ?? sessionStateData?.userName ?? '',
      password: '',
    },
    validate: validateLogin,
    onSubmit: signIn,
  });

  async function signIn({ emailOrPhone, password }: LoginValues) {
    Keyboard.dismiss();
    setIsBusy(true);
    try {
      // A success takes this screen away.
      await login({ userName: emailOrPhone, password, validateMfa: true });
    } catch (error) {
      if (error instanceof HttpError && error.errorCode === RESET_NEEDED) setWarning(error.body);
      else showError(error);
      setIsBusy(false);
    }
  }

  return (
    <Screen scroll style={styles.screen}>
      <BrandLogo height={50} />
      <Text role="heading" font="poppins" weight="bold" size={24} style={styles.title}>
        {t('login:title')}
      </Text>
      {warning && <AlertBanner>{warning.message}</AlertBanner>}
      <Form onSubmit={form.submitForm} style={styles.form}>
        <FormField form={form} name="emailOrPhone">
          <LabelledTextInput
            textAffix={t('login:fieldUsername')}
            value={form.values.emailOrPhone}
            onTextChange={(text) => form.setFieldValue('emailOrPhone', text)}
            nextTextField={passwordField}
            extraProps={{
              autoComplete: 'username',
              autoCorrect: false,
              inputMode: 'email',
              returnKeyType: 'next',
              textContentType: 'username',
              onBlur: () => form.setFieldTouched('emailOrPhone', form.values.emailOrPhone !== ''),
            }}
          />
        </FormField>
        <FormField form={form} name="password">
          <PasswordField
            ref={passwordField}
            textAffix={t('login:fieldPassword')}
            value={form.values.password}
            onTextChange={(text) => form.setFieldValue('password', text)}
            extraProps={{ onBlur: () => form.setFieldTouched('password') }}
          />
        </FormField>
        <Button
          color="primary"
          loading={isBusy}
          disabled={isBusy || !form.dirty || !form.isValid}
          onPress={form.submitForm}
        >
          {t('login:buttonConnexion')}
        </Button>
      </Form>
      <View style={styles.footer}>
        <VersionFooter />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { justifyContent: 'center', gap: 24, padding: 24 },
  title: { textAlign: 'center' },
  form: { gap: 16 },
  footer: { alignItems: 'center' },
});
