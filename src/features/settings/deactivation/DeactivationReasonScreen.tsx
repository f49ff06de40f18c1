import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScreenProps } from '@/routes/main';
import type { SettingsDeactivationParams, SettingsDeactivationRoute } from '@/routes/people';
import { Button } from '@/ui/Button';
import { shownError } from '@/ui/form/fieldError';
import { useForm, useFormState, useFormValue, useSelected } from '@/ui/form/useForm';
import { ClosedByButtons } from '@/ui/header/ClosedByButtons';
import { Heading } from '@/ui/Heading';
import { DialogNote } from '@/ui/overlay/DialogNote';
import { Screen } from '@/ui/Screen';
import { useCloseScreen } from '@/ui/useCloseScreen';

type Props = ScreenProps<SettingsDeactivationParams, SettingsDeactivationRoute.Reason>;

export function DeactivationReasonScreen({ route: { params } }: Props) {
  const { t } = useTranslation();
  const close = useCloseScreen('stack');
  const form = useForm({
    initialValues: { reason: '' },
    // Whoever deletes the only reason reads why they cannot go on.
    initialTouched: true,
    validate: ({ reason }) => ({ reason: !reason && t('validationErrors.required') }),
    async onSubmit({ reason }) {
      const failure = await params.onDeactivateMember(reason);
      if (!failure) close();
    },
  });
  const reason = useFormValue(form, 'reason');
  const error = useSelected(form, (state) => shownError(state, 'reason'));
  const { isValid, isSubmitting } = useFormState(form);
  return (
    <Screen scroll isBusy={isSubmitting} style={styles.page}>
      <ClosedByButtons />
      <Heading size={20}>{t('settings:questionDeactivationReason')}</Heading>
      <DialogNote
        label={t('common:fields.reason')}
        optional={false}
        value={reason}
        onChange={(text) => form.setFieldValue('reason', text)}
        error={error ? String(error) : undefined}
      />
      <Button
        color="primary"
        disabled={!isValid}
        loading={isSubmitting}
        onPress={() => void form.submitForm()}
      >
        {t('common:confirm')}
      </Button>
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { gap: 24, padding: 24 } });
