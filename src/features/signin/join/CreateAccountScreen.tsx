import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import type { InvitedPerson } from '@/model/account/endpoints';
import { onboardingService } from '@/model/account/onboardingService';
import { type LoginParams, LoginRoute } from '@/routes/signin';
import { useWrite } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { Validators } from '@/model/validation/Validators';
import { Button } from '@/ui/Button';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { Form } from '@/ui/form/Form';
import { FormField } from '@/ui/form/FormField';
import { LabelledTextInput } from '@/ui/form/LabelledTextInput';
import { useForm, useFormState, useFormValue } from '@/ui/form/useForm';
import { useForms } from '@/ui/form/useForms';
import { phoneNumberValidator } from '@/ui/form/validators';
import { ClosedByButtons } from '@/ui/header/ClosedByButtons';
import { Icon } from '@/ui/Icon';
import { LiveText } from '@/ui/LiveText';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { ProviderButtons } from '../providers/ProviderButtons';
import { useProviderSignIn } from '../providers/useProviderSignIn';
import { SignInScreen } from '../SignInScreen';
import { useAvailability } from './useAvailability';

type Props = NativeStackScreenProps<LoginParams, LoginRoute.CreateAccount>;

/** One way to reach the person is enough. */
const schemaOf = ({ email, phone }: Values) => ({
  firstName: [Validators.required],
  lastName: [Validators.required],
  email: [Validators.email, phone ? Validators.nullValidator : Validators.required],
  phone: [phoneNumberValidator, email ? Validators.nullValidator : Validators.required],
});

type Values = { firstName: string; lastName: string; email: string; phone: string };

export default function CreateAccountScreen({ navigation, route }: Props) {
  const { accessCode, onboardingSession } = route.params;
  const { t } = useTranslation();
  const { validatorsBuilder } = useForms();
  const providers = useProviderSignIn(accessCode);
  const lastNameField = useRef<TextInput>(null);
  const emailField = useRef<TextInput>(null);
  const phoneField = useRef<TextInput>(null);

  const { run: validateAccount } = useWrite({
    mayRepeat: true,
    write: (person: InvitedPerson) => onboardingService.validateAccount(accessCode, person),
    onDone: (_, person) => navigation.push(LoginRoute.NewPassword, { accessCode, ...person }),
  });
  const form = useForm<Values>({
    initialValues: {
      firstName: onboardingSession.fName ?? '',
      lastName: onboardingSession.lName ?? '',
      email: onboardingSession.email ?? '',
      phone: onboardingSession.phone ?? '',
    },
    validate: (values) => validatorsBuilder.validate(values, schemaOf(values)),
    onSubmit: ({ firstName: fName, lastName: lName, email, phone }) =>
      validateAccount({ fName, lName, email, phone }),
    initialTouched: true,
  });
  const { isSubmitting, isValid } = useFormState(form);
  const email = useFormValue(form, 'email');
  const phone = useFormValue(form, 'phone');
  const isEmailAvailable = useAvailability(email, !Validators.email(email), (value) =>
    onboardingService.availableEmail(accessCode, value),
  );
  const isPhoneAvailable = useAvailability(phone, !phoneNumberValidator(phone), (value) =>
    onboardingService.availablePhone(accessCode, value),
  );
  const taken = [
    isEmailAvailable === false && t('login:formErrors.emailNotAvailable'),
    isPhoneAvailable === false && t('login:formErrors.phoneNotAvailable'),
  ].filter(Boolean);

  return (
    <SignInScreen
      icon="material-community/account-edit-outline"
      title={t('login:createAccount.title')}
      subtitle={t('login:createAccount.subtitle')}
    >
      <ClosedByButtons />
      <Form onSubmit={() => !taken.length && void form.submitForm()}>
        <FormField form={form} name="firstName">
          <LabelledTextInput
            textAffix={t('fields.firstName')}
            nextTextField={lastNameField}
            extraProps={{ autoComplete: 'given-name' }}
          />
        </FormField>
        <FormField form={form} name="lastName">
          <LabelledTextInput
            ref={lastNameField}
            textAffix={t('fields.lastName')}
            nextTextField={emailField}
            extraProps={{ autoComplete: 'family-name' }}
          />
        </FormField>
        <FormField form={form} name="email">
          <LabelledTextInput
            ref={emailField}
            textAffix={t('fields.email')}
            placeholder={t('login:fieldEmailPlaceholder')}
            nextTextField={phoneField}
            extraProps={{ autoComplete: 'email', inputMode: 'email' }}
            endAdornment={<AvailabilityMark isAvailable={isEmailAvailable} />}
          />
        </FormField>
        <FormField form={form} name="phone">
          <LabelledTextInput
            ref={phoneField}
            textAffix={t('fields.phoneNumber')}
            placeholder={t('login:fieldPhonePlaceholder')}
            extraProps={{ autoComplete: 'tel', inputMode: 'tel' }}
            endAdornment={<AvailabilityMark isAvailable={isPhoneAvailable} />}
          />
        </FormField>
        {taken.length > 0 && (
          <AlertBanner severity="error" variant="outlined">
            <LiveText role="alert">{taken.join('\n')}</LiveText>
          </AlertBanner>
        )}
        <Button
          color="primary"
          loading={isSubmitting}
          disabled={!isValid || taken.length > 0}
          onPress={form.submitForm}
        >
          {t('login:buttonContinue')}
        </Button>
      </Form>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text color={theme.colors.grey[700]}>{t('login:or')}</Text>
        <View style={styles.line} />
      </View>
      <ProviderButtons
        providers={providers}
        disabled={providers.isBusy}
        googleText={t('login:buttonSignInWithGoogle')}
        appleText={t('login:buttonSignInWithApple')}
      />
    </SignInScreen>
  );
}

function AvailabilityMark({ isAvailable }: { isAvailable?: boolean }) {
  if (isAvailable === undefined) return null;
  const { good, high } = theme.colors.highlight;
  return (
    <Icon
      name={isAvailable ? 'material-community/check' : 'material-community/close'}
      size={24}
      color={isAvailable ? good : high}
    />
  );
}

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: theme.colors.grey[200] },
});
