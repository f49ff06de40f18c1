import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '../Button';
import { FormDialog, FormDialogActions, FormDialogContent } from './FormDialog';
import { useIsHeld } from './useIsHeld';

/** What a dialog or a sheet needs that changes one value. */
export interface Editing<Value> {
  visible: boolean;
  initialValue?: Value;
  /** The value is being saved: the dialog waits for it. */
  isBusy: boolean;
  onEditValue: (value: Value) => unknown;
  onDismiss: () => void;
}

interface Props extends Pick<Editing<unknown>, 'visible' | 'isBusy' | 'onDismiss'> {
  title: string;
  /** An `EditForm`, in a component that holds what is not saved yet: it is gone once the dialog closes. */
  children: ReactNode;
}

/** Changes a value that is saved at once. */
export const EditDialog = ({ visible, title, isBusy, onDismiss, children }: Props) => (
  <FormDialog isVisible={visible} title={title} isBusy={isBusy} onBackdropPress={onDismiss}>
    {children}
  </FormDialog>
);

interface FormProps extends Pick<Editing<unknown>, 'isBusy' | 'onDismiss'> {
  canSave?: boolean;
  onSave: () => unknown;
  children: ReactNode;
}

export function EditForm({ isBusy, canSave = true, onSave, onDismiss, children }: FormProps) {
  const { t } = useTranslation();
  const isHeld = useIsHeld(isBusy);
  return (
    <>
      <FormDialogContent>{children}</FormDialogContent>
      <FormDialogActions>
        <Button variant="outlined" disabled={isHeld} onPress={onDismiss}>
          {t('cancel')}
        </Button>
        <Button color="primary" disabled={!canSave} loading={isBusy} onPress={() => void onSave()}>
          {t('save')}
        </Button>
      </FormDialogActions>
    </>
  );
}
