import { useState } from 'react';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { isRefusal } from '@/http/HttpError';
import { getErrorMessage } from '@/http/getErrorMessage';
import { TextField } from '../form/TextField';
import { EditDialog, EditForm, type Editing } from './EditDialog';

interface Props extends Omit<Editing<string>, 'isBusy'> {
  title: string;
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
  /** Absent where the value is only kept on the screen. */
  isBusy?: boolean;
  /** A refusal that it resolves with, as the `run` of `useWrite` does, stays under the field. */
  onEditValue: (value: string) => unknown;
}

/** One text to change. */
export const EditValueDialog = ({ isBusy = false, ...rest }: Props) => (
  <EditDialog {...rest} isBusy={isBusy}>
    <ValueForm {...rest} isBusy={isBusy} />
  </EditDialog>
);

function ValueForm({
  initialValue,
  textAffix,
  multiline,
  inputMode,
  autoComplete,
  format,
  isValid = Boolean,
  invalidText,
  isBusy,
  onEditValue,
  onDismiss,
}: Props & { isBusy: boolean }) {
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
    if (failure instanceof ChangedByOthersError) {
      // What others have made of it is there to be edited.
      const [theirs] = Object.values(failure.theirs) as unknown[];
      if (typeof theirs === 'string') return setTyped(theirs);
    }
    if (isRefusal(failure)) setRefusal({ of: value, message: getErrorMessage(failure) });
  };
  return (
    <EditForm isBusy={isBusy} canSave={isValid(value)} onSave={save} onDismiss={onDismiss}>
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
          inputMode,
          autoComplete,
        }}
      />
    </EditForm>
  );
}
