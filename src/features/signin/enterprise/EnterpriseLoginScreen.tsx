import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Validators } from '@/model/validation/Validators';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { Form } from '@/ui/form/Form';
import { FormField } from '@/ui/form/FormField';
import { TextField } from '@/ui/form/TextField';
import { useForm, useFormState, useFormValue } from '@/ui/form/useForm';
import { useForms } from '@/ui/form/useForms';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';
import { LoginWithMicrosoftButton } from '../providers/LoginWithMicrosoftButton';
import { SignInScreen } from '../SignInScreen';
import { useEnterpriseSignIn } from './useEnterpriseSignIn';

const schema = { email: [Validators.required, Validators.email] };

export default function EnterpriseLoginScreen() {
  const { t } = useTranslation();
  const { validatorsBuilder } = useForms();
  const form = useForm({
    initialValues: { email: '' },
    validate: (values) => validatorsBuilder.validate(values, schema),
    onSubmit: () => signIn(),
  });
  const { signIn, isPreparing } = useEnterpriseSignIn(useFormValue(form, 'email'));
  const { isSubmitting, isValid } = useFormState(form);
  return (
    <>
      <SignInScreen
        hasLogo
        picture={
          <View style={styles.disc}>
            <Icon
              name="material-community/cloud-key-outline"
              size={90}
              color={theme.colors.grey[700]}
            />
          </View>
        }
        title={t('login:enterprise.title')}
        subtitle={t('login:enterprise.subtitle')}
      >
        <Form onSubmit={form.submitForm}>
          <FormField form={form} name="email">
            <TextField
              placeholder={t('login:enterprise.placeholder')}
              startAdornment={<Icon name="material-community/domain" size={24} />}
              extraProps={{
                'aria-label': t('login:enterprise.placeholder'),
                autoComplete: 'email',
                autoCorrect: false,
                inputMode: 'email',
              }}
            />
          </FormField>
          <LoginWithMicrosoftButton
            disabled={!isValid}
            loading={isPreparing}
            onPress={form.submitForm}
          >
            {t('login:enterprise.button')}
          </LoginWithMicrosoftButton>
        </Form>
      </SignInScreen>
      {isSubmitting && <LoadingOverlay />}
    </>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 150,
    height: 150,
    borderRadius: 75,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.grey[200],
  },
});
