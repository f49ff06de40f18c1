/*
 * Shows a form with one address and sends it as a request for the person's data. Submitting, by
 * the button or from the keyboard, goes through the form's validation before the write runs.
 * Success closes the dialog and then shows an alert; cancelling takes the same way out without the
 * alert.
 */
import { send } from '@/http/service';
import { useTranslation } from '@/i18n/useTranslation';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { Validators } from '@/model/validation/Validators';
import { useDialogsContext } from '@/http/DialogsContext';
import { useWrite } from '@/http/useWrite';
import { FormField } from '@/ui/form/FormField';
import { TextField } from '@/ui/form/TextField';
import { useForm } from '@/ui/form/useForm';
import { useForms } from '@/ui/form/useForms';
import { Dialog } from '@/ui/overlay/Dialog';

interface Props {
  /**
   * The parent owns this: the dialog closes only when the parent reacts to `onDismiss`.
   */
  visible: boolean;
  /** The person's address, as far as it is known. */
  email?: string;
  onDismiss: () => void;
}

/** Asks where to write once all that the service knows about the person can be downloaded. */
export function DataCopyDialog({ visible, email, onDismiss }: Props) {
  const { t } = useTranslation();
  const { alert } = useDialogsContext();
  const { validatorsBuilder } = useForms();
  // Resets the form first, so that an address typed and then abandoned is not there at the next
  // opening. `form` is declared further down, which works because this runs only after rendering
  // has passed that line.
  const close = () => {
    form.resetForm();
    onDismiss();
  };
  const { run, isRunning } = useWrite({
    // The address travels in the body of the request, under the same name as the form's field.
    write: (contactEmail: string) => send(memberEndpoints.requestData, { body: { contactEmail } }),
    mayRepeat: true,
    onDone: () => {
      // Goes before the alert, so that the message does not appear while this dialog is still
      // asked to be visible.
      close();
      alert(undefined, { title: t('settings:dialogs.data.successTitle'), variant: 'success' });
    },
  });
  // Starts from the known address, or from an empty field that the required rule turns down until
  // something is entered.
  const form = useForm({
    initialValues: { contactEmail: email ?? '' },
    validate: (values) =>
      validatorsBuilder.validate(values, {
        contactEmail: [Validators.required, Validators.email],
      }),
    // Keyboards add a space after an address that they propose.
    onSubmit: ({ contactEmail }) => run(contactEmail.trim()),
  });
  return (
    <Dialog
      visible={visible}
      iconName="material-community/file-account-outline"
      iconVariant="neutral"
      title={t('settings:dialogs.data.title')}
      contentText={t('settings:dialogs.data.description')}
      isBusy={isRunning}
      primaryActionText={t('submit')}
      secondaryButtonText={t('cancel')}
      confirmAction={() => void form.submitForm()}
      onDismiss={close}
    >
      <FormField form={form} name="contactEmail">
        <TextField
          textAffix={t('email')}
          onSubmitEditing={() => void form.submitForm()}
          extraProps={{
            inputMode: 'email',
            autoComplete: 'email',
            returnKeyType: 'done',
          }}
        />
      </FormField>
    </Dialog>
  );
}
