/*
 * Sets a new password from a user name, a code and the password itself. Route params may fill in
 * the first two. Once validated, the values go through savePassword to resetPassword, and after
 * that the screen pops back to the login, handing it the user name and the time of the change.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { type LoginParams, LoginRoute } from '@/routes/signin';
import { useAuthMutations } from '@/session/useAuthMutations';
import { useSetPassword } from '@/session/useSetPassword';
import { useTranslation } from '@/i18n/useTranslation';
import { Validators } from '@/model/validation/Validators';
import { Button } from '@/ui/Button';
import { Form } from '@/ui/form/Form';
import { FormField } from '@/ui/form/FormField';
import { PasswordField } from '@/ui/form/PasswordField';
import { PasswordValidator } from '@/ui/form/PasswordValidator';
import { TextField } from '@/ui/form/TextField';
import { useForm, useFormState } from '@/ui/form/useForm';
import { useForms } from '@/ui/form/useForms';
import { usernameValidator } from '@/ui/form/validators';
import { SignInScreen } from '../SignInScreen';
import { UsernameField } from '../UsernameField';

type Props = NativeStackScreenProps<LoginParams, LoginRoute.ResetPassword>;

/**
 * Spelt userName here but username in the form and in resetPassword: the submit renames it one
 * way, and the callbacks of useSetPassword rename it back.
 */
type NewPassword = { userName: string; code: string; newPassword: string };

/**
 * The new password is missing here because validate checks it separately.
 */
const schema = {
  username: [Validators.required, usernameValidator],
  code: [Validators.required],
};

export default function ResetPasswordScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { resetPassword } = useAuthMutations();
  // The first callback writes, the second navigates afterwards, and both get the same values. With
  // merge, the login keeps the params it had, and only username and passwordSetAt are replaced.
  const { run: savePassword } = useSetPassword(
    ({ userName: username, code, newPassword }: NewPassword) =>
      resetPassword({ username, code: code.trim(), newPassword }),
    // Back to the login that it began with, which may know of an invitation.
    ({ userName: username }) =>
      navigation.popTo(LoginRoute.Login, { username, passwordSetAt: Date.now() }, { merge: true }),
  );
  const { validatorsBuilder } = useForms();
  const codeField = useRef<TextInput>(null);
  const passwordField = useRef<TextInput>(null);
  // The params are absent when the person came by the button for a code already at hand; both
  // fields then start empty.
  const { username = '', code = '' } = route.params ?? {};
  const form = useForm({
    initialValues: { username, code, newPassword: '' },
    // The code is trimmed for this check and again when it is sent, while the field keeps what was
    // typed: " 1234 " is checked and sent as "1234", and blanks alone count as no code. The entry
    // for newPassword stands after the spread, so it decides for that field.
    validate: (values) => ({
      ...validatorsBuilder.validate({ ...values, code: values.code.trim() }, schema, {
        customErrorMessages: { username: t('login:formErrors.username') },
      }),
      // Its checklist says what it lacks.
      newPassword: Validators.passwordSOC2(values.newPassword),
    }),
    onSubmit: ({ username: userName, ...values }) => savePassword({ userName, ...values }),
  });
  // Once refusals is above 0, the password checklist is told that it was touched, even if nobody
  // has typed a password yet.
  const { isSubmitting, refusals } = useFormState(form);
  return (
    <SignInScreen
      icon="material-community/form-textbox-password"
      title={t('login:resetPassword.title')}
      subtitle={t('login:resetPassword.subtitle')}
    >
      <Form onSubmit={form.submitForm}>
        <FormField form={form} name="username">
          <UsernameField nextTextField={codeField} />
        </FormField>
        <FormField form={form} name="code">
          <TextField
            inputRef={codeField}
            textAffix={t('login:fieldCode')}
            nextTextField={passwordField}
            extraProps={{ autoComplete: 'one-time-code', autoCorrect: false, spellCheck: false }}
          />
        </FormField>
        <FormField form={form} name="newPassword">
          <PasswordField
            ref={passwordField}
            textAffix={t('login:fieldNewPassword')}
            extraProps={{ autoComplete: 'new-password' }}
          />
          <PasswordValidator touched={refusals > 0} />
        </FormField>
        <Button color="primary" loading={isSubmitting} onPress={form.submitForm}>
          {t('login:buttonSavePassword')}
        </Button>
      </Form>
    </SignInScreen>
  );
}
