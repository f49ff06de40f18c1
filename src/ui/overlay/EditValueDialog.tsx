import { useState } from 'react';
import { isRefusal } from '@/http/HttpError';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/session/getErrorMessage';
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
  inputMode?: 'decimal' | 'email' | 'tel';
  autoComplete?: 'email' | 'tel';
  /** Writes what was typed as people are used to reading it. */
  format?: (text: string) => string;
  /** Whether the text can be saved; any but an empty one when absent. */
  isValid?: (value: string) => boolean;
  /** Says under the field, once it was left, what a text lacks that cannot be saved. */
  invalidText?: string;
  /** The value is being saved: the dialog waits for it. */
  isBusy?: boolean;
  /** A refusal that it resolves with, as the `run` of `useWrite` does, stays under the field. */
  onEditValue: (value: string) => unknown;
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
  initialValue,
  textAffix,
  multiline,
  inputMode,
  autoComplete,
  format,
  isValid = Boolean,
  invalidText,
  isBusy = false,
  onEditValue,
  onDismiss,
}: Omit<Props, 'visible' | 'title'>) {
  const { t } = useTranslation();
  const [typed, setTyped] = useState<string>();
  const [isLeft, setIsLeft] = useState(false);
  const [refusal, setRefusal] = useState<{ of: string; message: string }>();
  const value = typed ?? initialValue ?? '';
  const error =
    refusal?.of === value
      ? refusal.message
      : isLeft && value && !isValid(value)
        ? invalidText
        : undefined;
  const type = (text: string) =>
    // Whoever deletes a bracket wants it gone.
    setTyped(format && text.length > value.length ? format(text) : text);
  const save = async () => {
    setIsLeft(true);
    if (!isValid(value)) return;
    const failure = await onEditValue(value);
    if (isRefusal(failure)) setRefusal({ of: value, message: getErrorMessage(failure) });
  };
  return (
    <>
      <FormDialogContent>
        <TextField
          textAffix={textAffix}
          multiline={multiline}
          value={value}
          onTextChange={type}
          onBlur={() => setIsLeft(true)}
          onSubmitEditing={save}
          error={Boolean(error)}
          helperText={error}
          extraProps={{
            autoFocus: true,
            returnKeyType: 'done',
            editable: !isBusy,
            inputMode,
            autoComplete,
          }}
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
