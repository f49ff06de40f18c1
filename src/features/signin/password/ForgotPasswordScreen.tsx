/*
 * Takes an email address or phone number, asks for a reset code and then pushes the screen where
 * the new password is set, passing the user name along. The form validates first, then askForCode
 * writes, and its onDone navigates. A second button pushes the same screen without a request or
 * params, for somebody who already holds a code.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { type LoginParams, LoginRoute } from '@/routes/signin';
import { useAuthMutations } from '@/session/useAuthMutations';
import { useWrite } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/Button';
import { Form } from '@/ui/form/Form';
import { FormField } from '@/ui/form/FormField';
import { useForm, useFormState } from '@/ui/form/useForm';
import { usernameValidator } from '@/ui/form/validators';
import { Text } from '@/ui/Text';
import { SignInScreen } from '../SignInScreen';
import { UsernameField } from '../UsernameField';

type Props = NativeStackScreenProps<LoginParams, LoginRoute.ForgotPassword>;

export default function ForgotPasswordScreen({ navigation }: Props) {
  const { t } = useTranslation();
  const { forgotPassword } = useAuthMutations();
  const { run: askForCode } = useWrite({
    mayRepeat: true,
    // The user name given to askForCode arrives here and again as the second argument of onDone,
    // so the next screen gets what was submitted and not what the field holds by then.
    write: (username: string) => forgotPassword({ username }),
    onDone: (_, username) => {
      // Whoever has gone on with another code meanwhile stays there.
      if (navigation.isFocused()) navigation.push(LoginRoute.ResetPassword, { username });
    },
  });
  const form = useForm({
    initialValues: { emailOrPhone: '' },
    // A truthy result of usernameValidator means an error. Empty input is caught before it is
    // asked, and both cases share one message.
    validate: ({ emailOrPhone }) =>
      !emailOrPhone || usernameValidator(emailOrPhone)
        ? { emailOrPhone: t('login:formErrors.username') }
        : {},
    onSubmit: ({ emailOrPhone }) => askForCode(emailOrPhone),
  });
  const { isSubmitting } = useFormState(form);
  return (
    <SignInScreen
      icon="material-community/form-textbox-password"
      title={t('login:forgotPassword.title')}
      subtitle={t('login:forgotPassword.subtitle')}
    >
      <Form onSubmit={form.submitForm}>
        <FormField form={form} name="emailOrPhone">
          <UsernameField />
        </FormField>
        <Button color="primary" loading={isSubmitting} onPress={form.submitForm}>
          {t('login:buttonResetPassword')}
        </Button>
      </Form>
      <View>
        <Text style={styles.centred}>{t('login:forgotPassword.alreadyHaveResetCode')}</Text>
        <Button variant="text" onPress={() => navigation.push(LoginRoute.ResetPassword)}>
          {t('login:enterResetCode')}
        </Button>
      </View>
    </SignInScreen>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
});
