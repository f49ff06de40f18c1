import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { accountService } from '@/model/account/accountService';
import { type LoginParams, LoginRoute } from '@/routes/signin';
import { useSessionActions } from '@/session/useSessionActions';
import { useShowError } from '@/http/useShowError';
import { useSetPassword } from '@/session/useSetPassword';
import { useTranslation } from '@/i18n/useTranslation';
import { Validators } from '@/model/validation/Validators';
import { Button } from '@/ui/Button';
import { Form } from '@/ui/form/Form';
import { FormField } from '@/ui/form/FormField';
import { PasswordField } from '@/ui/form/PasswordField';
import { PasswordValidator } from '@/ui/form/PasswordValidator';
import { useForm, useFormState } from '@/ui/form/useForm';
import { SignInScreen } from '../SignInScreen';
import { PoliciesNotice } from './PoliciesNotice';
import { useLatestPolicies } from './useLatestPolicies';

type Props = NativeStackScreenProps<LoginParams, LoginRoute.NewPassword>;

export default function NewPasswordScreen({ navigation, route }: Props) {
  const { accessCode, fName, lName, email, phone } = route.params;
  const username = email || phone;
  const { t } = useTranslation();
  const { linkAccount } = useSessionActions();
  const showError = useShowError();
  const { latestPolicies } = useLatestPolicies();
  const { run: createAccount } = useSetPassword(({ newPassword }) =>
    accountService.create(newPassword, fName, lName, email, phone),
  );
  const form = useForm({
    initialValues: { password: '' },
    // Its checklist says what it lacks.
    validate: ({ password }) => ({ password: Validators.passwordSOC2(password) }),
    onSubmit: join,
  });

  async function join({ password }: { password: string }) {
    const refusal = await createAccount({ userName: username, newPassword: password });
    if (refusal) return;
    try {
      await linkAccount({ accessCode, emailOrPhone: username, password });
    } catch (error) {
      showError(error);
      // The account exists from now on: the login goes on with the invitation.
      navigation.replace(LoginRoute.Login, { username, accessCodeForMerging: accessCode });
    }
  }

  const { isSubmitting, refusals } = useFormState(form);
  return (
    <SignInScreen
      icon="material-community/form-textbox-password"
      title={t('login:newPassword.title')}
      subtitle={t('login:newPassword.subtitle')}
    >
      <Form onSubmit={form.submitForm} userName={username}>
        <FormField form={form} name="password">
          <PasswordField
            textAffix={t('login:fieldPassword')}
            extraProps={{ autoComplete: 'new-password' }}
          />
          <PasswordValidator touched={refusals > 0} />
        </FormField>
        {latestPolicies && <PoliciesNotice policies={latestPolicies} />}
        <Button color="primary" loading={isSubmitting} onPress={form.submitForm}>
          {t('login:buttonContinue')}
        </Button>
      </Form>
    </SignInScreen>
  );
}
