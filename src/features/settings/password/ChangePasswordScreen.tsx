import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useAuthApi } from '@/model/account/AuthApi';
import type { ChangePasswordRequest } from '@/model/account/endpoints';
import { useCurrentAccount } from '@/model/account/SessionContext';
import { Validators } from '@/model/validation/Validators';
import { useAccount } from '@/session/useAccount';
import { useSetPassword } from '@/session/useSetPassword';
import { Button } from '@/ui/Button';
import { Form } from '@/ui/form/Form';
import { FormField } from '@/ui/form/FormField';
import { PasswordField } from '@/ui/form/PasswordField';
import { PasswordValidator } from '@/ui/form/PasswordValidator';
import { useForm, useFormValue } from '@/ui/form/useForm';
import { useForms } from '@/ui/form/useForms';
import { ClosedByButtons } from '@/ui/header/ClosedByButtons';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useCloseSaved } from '@/ui/useCloseSaved';

export default function ChangePasswordScreen() {
  const { t } = useTranslation();
  const own = useCurrentAccount();
  // The session does not hear of a new address before the next start.
  const { account = own } = useAccount(own?._id);
  const userName = account?.email || account?.phone || '';
  const { validatorsBuilder } = useForms();
  const newField = useRef<TextInput>(null);
  const confirmationField = useRef<TextInput>(null);
  const { editPassword } = useAuthApi();
  const { run, isRunning } = useSetPassword(
    ({ oldPassword, newPassword }: ChangePasswordRequest & { userName: string }) =>
      editPassword({ oldPassword, newPassword }),
    useCloseSaved(),
  );
  const form = useForm({
    initialValues: { password: '', newPassword: '', newPasswordConfirmation: '' },
    validate: (values) =>
      validatorsBuilder.validate(values, {
        password: [Validators.required],
        newPassword: [Validators.required],
        newPasswordConfirmation: [Validators.passwordMatch(values.newPassword)],
      }),
    onSubmit: ({ password, newPassword }) => run({ userName, oldPassword: password, newPassword }),
  });
  const newPassword = useFormValue(form, 'newPassword');
  const [areRulesShown, setAreRulesShown] = useState(false);
  if (newPassword && !areRulesShown) setAreRulesShown(true);

  const isNew = { autoComplete: 'new-password' } as const;
  return (
    <Screen scroll isBusy={isRunning} style={styles.page}>
      <ClosedByButtons />
      <Form onSubmit={form.submitForm} userName={userName}>
        <View style={styles.part}>
          <Label>{t('settings:currentPassword')}</Label>
          <FormField form={form} name="password">
            <PasswordField textAffix={t('settings:password')} nextTextField={newField} />
          </FormField>
        </View>
        <View style={styles.part}>
          <Label>{t('settings:newPassword')}</Label>
          <FormField form={form} name="newPassword">
            <PasswordField
              ref={newField}
              textAffix={t('settings:newPassword')}
              extraProps={isNew}
              nextTextField={confirmationField}
            />
          </FormField>
          {areRulesShown && <PasswordValidator password={newPassword} touched />}
        </View>
        <FormField form={form} name="newPasswordConfirmation">
          <PasswordField
            ref={confirmationField}
            textAffix={t('settings:newPasswordConfirmation')}
            extraProps={isNew}
          />
        </FormField>
        <Button
          color="primary"
          loading={isRunning}
          onPress={form.submitForm}
          testID="login-reset-password-button"
        >
          {t('common:confirm')}
        </Button>
      </Form>
    </Screen>
  );
}

const Label = ({ children }: { children: string }) => (
  <Text weight="medium" color={theme.colors.grey[700]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ page: { padding: 16 }, part: { gap: 12 } });
