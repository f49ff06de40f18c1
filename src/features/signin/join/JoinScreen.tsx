import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StackActions } from '@react-navigation/native';
import { onboardingService } from '@/model/account/onboardingService';
import type { LoginParams, LoginRoute } from '@/routes/signin';
import { useWrite } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { Validators } from '@/model/validation/Validators';
import { getRecaptchaToken } from '@/platform/recaptcha';
import { Button } from '@/ui/Button';
import { Form } from '@/ui/form/Form';
import { FormField } from '@/ui/form/FormField';
import { LabelledTextInput } from '@/ui/form/LabelledTextInput';
import { useForm, useFormState } from '@/ui/form/useForm';
import { useForms } from '@/ui/form/useForms';
import { SignInScreen } from '../SignInScreen';
import { RecaptchaNotice } from './RecaptchaNotice';
import { routeOnboarding } from './routeOnboarding';

type Props = NativeStackScreenProps<LoginParams, LoginRoute.Join>;

export default function JoinScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { validatorsBuilder } = useForms();
  const { run: join } = useWrite({
    mayRepeat: true,
    write: async (code: string) => {
      const session = await onboardingService.startSession(code, await getRecaptchaToken());
      return routeOnboarding(session, code);
    },
    onDone: ({ name, params }) => navigation.dispatch(StackActions.push(name, params)),
  });
  const form = useForm({
    initialValues: { code: route.params?.code ?? '' },
    validate: ({ code }) =>
      validatorsBuilder.validate({ code: code.trim() }, { code: [Validators.required] }),
    // Copied from a message, it brings blanks along.
    onSubmit: ({ code }) => join(code.trim()),
    initialTouched: true,
  });
  const { isSubmitting, isValid } = useFormState(form);
  return (
    <SignInScreen hasLogo title={t('login:join.title')} subtitle={t('login:join.subtitle')}>
      <Form onSubmit={form.submitForm}>
        <FormField form={form} name="code">
          <LabelledTextInput
            textAffix={t('login:fieldInvitationCode')}
            placeholder="EX: G3A2K"
            extraProps={{ autoComplete: 'off', autoCorrect: false, spellCheck: false }}
          />
        </FormField>
        <Button
          color="primary"
          loading={isSubmitting}
          disabled={!isValid}
          onPress={form.submitForm}
        >
          {t('login:buttonContinue')}
        </Button>
      </Form>
      <RecaptchaNotice />
    </SignInScreen>
  );
}
