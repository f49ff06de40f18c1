import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/Button';
import { TextField } from '@/ui/form/TextField';
import { FormDialog, FormDialogActions, FormDialogContent } from '@/ui/overlay/FormDialog';

interface Props {
  visible: boolean;
  title: string;
  initialValue?: string;
  /** The label of the field. */
  textAffix: string;
  multiline?: boolean;
  /** The value is being saved: the dialog waits for it. */
  isBusy: boolean;
  onEditValue: (value: string) => void;
  onDismiss: () => void;
}

/** One text to change. */
export function EditValueDialog({ visible, title, ...form }: Props) {
  return (
    <FormDialog
      isVisible={visible}
      title={title}
      onBackdropPress={form.isBusy ? undefined : form.onDismiss}
    >
      <ValueForm {...form} />
    </FormDialog>
  );
}

function ValueForm({
  initialValue = '',
  textAffix,
  multiline,
  isBusy,
  onEditValue,
  onDismiss,
}: Omit<Props, 'visible' | 'title'>) {
  const { t } = useTranslation();
  const [typed, setTyped] = useState<string>();
  const value = typed ?? initialValue;
  const save = () => {
    if (value) onEditValue(value);
  };
  return (
    <>
      <FormDialogContent>
        <TextField
          textAffix={textAffix}
          multiline={multiline}
          value={value}
          onTextChange={setTyped}
          onSubmitEditing={save}
          extraProps={{ autoFocus: true, returnKeyType: 'done', editable: !isBusy }}
        />
      </FormDialogContent>
      <FormDialogActions>
        <Button variant="outlined" disabled={isBusy} onPress={onDismiss}>
          {t('cancel')}
        </Button>
        <Button color="primary" disabled={!value} loading={isBusy} onPress={save}>
          {t('save')}
        </Button>
      </FormDialogActions>
    </>
  );
}
