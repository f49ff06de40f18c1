import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { withChanges } from '@/http/withChanges';
import type { OnboardingSession } from '@/model/account/onboarding';
import { type ErrorBody, HttpError } from '@/http/HttpError';
import { type LoginParams, LoginRoute } from '@/routes/signin';
import { useAppContext } from '@/session/AppContext';
import { useSessionActions } from '@/session/useSessionActions';
import { useShowError } from '@/http/useShowError';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { BrandLogo } from '@/ui/BrandLogo';
import { Button } from '@/ui/Button';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { VersionFooter } from '@/ui/display/VersionFooter';
import { Form } from '@/ui/form/Form';
import { FormField } from '@/ui/form/FormField';
import { PasswordField } from '@/ui/form/PasswordField';
import { useForm, useFormState } from '@/ui/form/useForm';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { TextLink } from '@/ui/TextLink';
import { theme } from '@/ui/theme';
import { LoginWithEnterpriseButton } from '../providers/LoginWithEnterpriseButton';
import { ProviderButtons } from '../providers/ProviderButtons';
import { useProviderSignIn } from '../providers/useProviderSignIn';
import { SignInHeading } from '../SignInHeading';
import { UsernameField } from '../UsernameField';
import { InvitedHeading } from './InvitedHeading';
import { type LoginValues, validateLogin } from './validateLogin';

/** The service asks for a new password after too many wrong ones. */
const RESET_NEEDED = 1001;

type Props = NativeStackScreenProps<LoginParams, LoginRoute.Login>;

export default function LoginScreen(props: Props) {
  // After each change of the password it starts afresh, with the name that it was changed for.
  return <Login key={props.route.params?.passwordSetAt} {...props} />;
}

function Login({ navigation, route }: Props) {
  const { username, passwordSetAt, onboardingSession, accessCodeForMerging } = route.params ?? {};
  const invitation = onboardingSession?.hasAccount ? onboardingSession : undefined;
  const { t } = useTranslation();
  const { sessionStateData } = useAppContext();
  const { login, linkAccount } = useSessionActions();
  const providers = useProviderSignIn(accessCodeForMerging);
  const showError = useShowError();
  const passwordField = useRef<TextInput>(null);
  const [warning, setWarning] = useState<ErrorBody>();

  const form = useForm({
    initialValues: {
      emailOrPhone: username ?? onboardingSession?.userName ?? sessionStateData?.userName ?? '',
      password: '',
    },
    validate: validateLogin,
    onSubmit: signIn,
  });
  const { isSubmitting, isValid, dirty } = useFormState(form);
  const isBusy = isSubmitting || providers.isBusy;

  async function signIn({ emailOrPhone, password }: LoginValues) {
    if (providers.isBusy) return;
    Keyboard.dismiss();
    try {
      if (accessCodeForMerging)
        await linkAccount({ accessCode: accessCodeForMerging, emailOrPhone, password });
      else await login({ userName: emailOrPhone, password, validateMfa: true });
    } catch (error) {
      if (error instanceof HttpError && error.errorCode === RESET_NEEDED) setWarning(error.body);
      else showError(error);
    }
  }

  const resetPassword = () => navigation.push(LoginRoute.ForgotPassword);

  return (
    <Screen scroll style={styles.screen}>
      <BrandLogo height={50} />
      {invitation ? (
        <InvitedHeading group={invitation.group} />
      ) : (
        <SignInHeading title={t('login:title')} />
      )}
      {passwordSetAt && (
        <AlertBanner
          severity="success"
          variant="outlined"
          icon="material-community/checkbox-marked-circle-outline"
        >
          <Text>{t('login:passwordSuccessText')}</Text>
        </AlertBanner>
      )}
      {warning && (
        <AlertBanner actionText={t('login:reset')} onActionPress={resetPassword}>
          <Text>{warning.message}</Text>
        </AlertBanner>
      )}
      <Form onSubmit={form.submitForm}>
        <FormField form={form} name="emailOrPhone">
          <UsernameField
            nextTextField={passwordField}
            onBlur={() =>
              form.setFieldTouched('emailOrPhone', form.getState().values.emailOrPhone !== '')
            }
          />
        </FormField>
        <FormField form={form} name="password">
          <PasswordField ref={passwordField} textAffix={t('login:fieldPassword')} />
        </FormField>
        {invitation ? (
          <Text style={styles.centred}>
            <RichText
              i18nKey="login:hasAccount.resetPasswordText"
              tags={{ Link: <TextLink onPress={resetPassword} /> }}
            />
          </Text>
        ) : (
          <Button variant="text" onPress={resetPassword}>
            {t('login:buttonForgotPassword')}
          </Button>
        )}
        <Button
          color="primary"
          loading={isBusy}
          disabled={isBusy || !dirty || !isValid}
          onPress={form.submitForm}
        >
          {t('login:buttonConnexion')}
        </Button>
      </Form>
      <ProviderButtons
        providers={providers}
        disabled={isBusy}
        googleText={t('login:buttonLoginWithGoogle')}
        appleText={t('login:buttonLoginWithApple')}
      >
        <LoginWithEnterpriseButton
          disabled={isBusy}
          onPress={() => navigation.push(LoginRoute.Enterprise)}
        >
          {t('login:buttonLoginWithEnterprise')}
        </LoginWithEnterpriseButton>
      </ProviderButtons>
      {invitation && accessCodeForMerging ? (
        <View style={styles.footer}>
          <Text>{t('login:hasAccount.orText')}</Text>
          <Button
            variant="outlined"
            onPress={() =>
              navigation.push(LoginRoute.CreateAccount, {
                accessCode: accessCodeForMerging,
                onboardingSession: withoutAccount(invitation),
              })
            }
          >
            {t('login:hasAccount.createAnother')}
          </Button>
        </View>
      ) : (
        <View style={styles.footer}>
          <View style={styles.rule} />
          <Text>{t('login:joinWithCodeTitle')}</Text>
          <Button variant="text" color="primary" onPress={() => navigation.push(LoginRoute.Join)}>
            {t('login:buttonJoin')}
          </Button>
        </View>
      )}
      <VersionFooter />
    </Screen>
  );
}

/** The invitation as if the person had no account: a second one needs other addresses. */
const withoutAccount = (session: OnboardingSession): OnboardingSession =>
  withChanges(session, {
    userName: '',
    email: '',
    phone: '',
    hasAccount: false,
  });

const styles = StyleSheet.create({
  screen: { gap: 24, padding: 24, paddingTop: 56 },
  centred: { textAlign: 'center' },
  footer: { alignItems: 'center', gap: 8 },
  rule: { width: 25, height: 2, backgroundColor: theme.colors.black },
});
