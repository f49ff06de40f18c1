import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '../Button';
import { TextField } from '../form/TextField';
import { FormDialog, FormDialogActions, FormDialogContent } from './FormDialog';

interface Props {
  visible: boolean;
  title: string;
  initialValue?: string;
  /** The label of the field. */
  textAffix: string;
  multiline?: boolean;
  inputMode?: 'decimal';
  /** Whether the text can be saved; any but an empty one when absent. */
  isValid?: (value: string) => boolean;
  /** The value is being saved: the dialog waits for it. */
  isBusy?: boolean;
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
  inputMode,
  isValid = Boolean,
  isBusy = false,
  onEditValue,
  onDismiss,
}: Omit<Props, 'visible' | 'title'>) {
  const { t } = useTranslation();
  const [typed, setTyped] = useState<string>();
  const value = typed ?? initialValue;
  const save = () => {
    if (isValid(value)) onEditValue(value);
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
          extraProps={{ autoFocus: true, returnKeyType: 'done', editable: !isBusy, inputMode }}
        />
      </FormDialogContent>
      <FormDialogActions>
        <Button variant="outlined" disabled={isBusy} onPress={onDismiss}>
          {t('cancel')}
        </Button>
        <Button color="primary" disabled={!isValid(value)} loading={isBusy} onPress={save}>
          {t('save')}
        </Button>
      </FormDialogActions>
    </>
  );
}
