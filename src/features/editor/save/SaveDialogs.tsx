import { IncompleteAddressDialog } from '@/features/shifts/commands/IncompleteAddressDialog';
import { RecurrenceOptionsDialog } from '@/features/shifts/commands/RecurrenceOptionsDialog';
import { useTranslation } from '@/i18n/useTranslation';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useFormValue } from '@/ui/form/useForm';
import { Dialog } from '@/ui/overlay/Dialog';
import type { EventForm } from '../values/EventManageFormValues';
import type { useSaveEvent } from './useSaveEvent';

interface Props {
  form: EventForm;
  event?: ScheduleEventWithRelations;
  save: ReturnType<typeof useSaveEvent>;
}

/** What stands between the check mark and the saved shift. */
export function SaveDialogs({ form, event, save }: Props) {
  const { t } = useTranslation();
  const { question, scopeQuestion, isSaving, dismiss } = save;
  const internal = useFormValue(form, 'internal');
  return (
    <>
      <Dialog
        visible={question === 'unpublished'}
        iconName="material/close"
        iconVariant="error"
        title={t('error')}
        contentText={t('event:manageShift.publish.emptyPublishParametersError')}
        primaryActionText={t('ok').toUpperCase()}
        confirmAction={dismiss}
        onDismiss={dismiss}
      />
      <IncompleteAddressDialog isVisible={question === 'address'} onDismiss={dismiss} />
      <Dialog
        visible={question === 'publish'}
        iconName="custom/tandro"
        iconVariant="recruitment"
        badgeIcon="custom/export-arrow"
        title={t('event:manageShift.publish.external.confirmDialogTitle')}
        contentText={t(
          internal
            ? 'event:manageShift.publish.external.externalInternalConfirm'
            : 'event:manageShift.publish.external.externalOnlyConfirm',
        )}
        primaryActionText={t('ok').toUpperCase()}
        secondaryButtonText={t('cancel')}
        isBusy={isSaving}
        confirmAction={() => void save.createNow()}
        onDismiss={dismiss}
      />
      {event?.isRecurrent && (
        <RecurrenceOptionsDialog
          event={event}
          visible={question === 'scope'}
          recurrenceOptions={{
            action: EventActionCode.EDIT_EVENT,
            payload: scopeQuestion?.payload,
          }}
          onConfirm={(scope) => scopeQuestion?.answer(scope)}
          onDismiss={() => scopeQuestion?.answer()}
        />
      )}
    </>
  );
}
