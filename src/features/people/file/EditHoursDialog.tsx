import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/Button';
import { FormDialog, FormDialogActions, FormDialogContent } from '@/ui/overlay/FormDialog';
import { NumberStepper } from './NumberStepper';
import type { Limits } from './stepNumber';

interface Props extends Limits {
  visible: boolean;
  title: string;
  initialValue?: number;
  /** The value is being saved: the dialog waits for it. */
  isBusy: boolean;
  onEditValue: (value: number) => unknown;
  onDismiss: () => void;
}

export const EditHoursDialog = ({ visible, title, ...form }: Props) => (
  <FormDialog
    isVisible={visible}
    title={title}
    onBackdropPress={form.isBusy ? undefined : form.onDismiss}
  >
    <HoursForm {...form} />
  </FormDialog>
);

function HoursForm({
  initialValue = 0,
  isBusy,
  onEditValue,
  onDismiss,
  ...limits
}: Omit<Props, 'visible' | 'title'>) {
  const { t } = useTranslation();
  const [value, setValue] = useState(initialValue);
  return (
    <>
      <FormDialogContent>
        <NumberStepper {...limits} value={value} disabled={isBusy} onValueChanged={setValue} />
      </FormDialogContent>
      <FormDialogActions>
        <Button variant="outlined" disabled={isBusy} onPress={onDismiss}>
          {t('cancel')}
        </Button>
        <Button color="primary" loading={isBusy} onPress={() => onEditValue(value)}>
          {t('save')}
        </Button>
      </FormDialogActions>
    </>
  );
}
