import { useTranslation } from '@/i18n/useTranslation';
import type { TaskEntry } from '@/model/scheduling/task/Task';
import { Button } from '@/ui/Button';
import { DurationTile } from '@/ui/controls/DurationTile';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { useField } from '@/ui/form/FieldContext';
import { FormField } from '@/ui/form/FormField';
import { FormFields } from '@/ui/form/FormFields';
import { TextField } from '@/ui/form/TextField';
import { useForm, useFormState } from '@/ui/form/useForm';
import { FormDialog, FormDialogActions, FormDialogContent } from '@/ui/overlay/FormDialog';
import { useIsHeld } from '@/ui/overlay/useIsHeld';
import { Text } from '@/ui/Text';
import type { TaskReport } from './useEventTasks';

interface Props {
  taskEntry: TaskEntry;
  visible: boolean;
  /** Resolves when the report is sent, or refused. */
  onSubmit: (report: TaskReport) => Promise<unknown>;
  onDismiss: () => void;
}

/** Asks how long a task has taken. */
export function ClockingTaskFormDialog({ visible, ...form }: Props) {
  const { t } = useTranslation();
  return (
    <FormDialog
      isVisible={visible}
      icon="material-community/timer-outline"
      title={t('clocking:taskForm.title')}
      onBackdropPress={form.onDismiss}
    >
      <TaskForm {...form} />
    </FormDialog>
  );
}

function TaskForm({ taskEntry, onSubmit, onDismiss }: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  const form = useForm({
    initialValues: { durationInM: 0, note: taskEntry.note ?? '' },
    validate: ({ durationInM }) =>
      durationInM ? {} : { durationInM: t('clocking:taskForm.durationRequired') },
    onSubmit,
  });
  const { isSubmitting } = useFormState(form);
  const isHeld = useIsHeld(isSubmitting);
  return (
    <>
      <FormDialogContent>
        <FormFields onSubmit={form.submitForm}>
          <AlertBanner severity="info">
            <Text>{t('clocking:taskForm.enterDurationText')}</Text>
          </AlertBanner>
          <FormField form={form} name="durationInM">
            <DurationField />
          </FormField>
          <FormField form={form} name="note">
            <TextField multiline textAffix={`${t('fields.noteForManager')} (${t('optional')})`} />
          </FormField>
        </FormFields>
      </FormDialogContent>
      <FormDialogActions>
        <Button variant="outlined" disabled={isHeld} onPress={onDismiss}>
          {t('cancel')}
        </Button>
        <Button color="primary" loading={isSubmitting} onPress={form.submitForm}>
          {t('ok').toUpperCase()}
        </Button>
      </FormDialogActions>
    </>
  );
}

function DurationField() {
  const { t } = useTranslation();
  const { value: minutes = 0, onSelect } = useField<number>();
  return <DurationTile title={t('fields.duration')} minutes={minutes} onChange={onSelect} />;
}
