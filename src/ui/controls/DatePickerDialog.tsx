import { type ReactNode, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '../Button';
import { FormDialog, FormDialogActions, FormDialogContent } from '../overlay/FormDialog';
import type { DatePickerProps } from './DatePicker';

interface Props extends DatePickerProps {
  /** Draws the input; it reports nothing while its value cannot be chosen. */
  children: (date: Date, onChange: (date: Date | undefined) => void) => ReactNode;
}

/** For platforms whose date input has no dialog of its own. */
export function DatePickerDialog({ isVisible, ...rest }: Props) {
  const { t } = useTranslation();
  return (
    <FormDialog
      isVisible={isVisible}
      onBackdropPress={rest.onCancel}
      title={t(rest.mode === 'time' ? 'actionsheet.pick_time' : 'actionsheet.pick_date')}
    >
      <Chooser {...rest} />
    </FormDialog>
  );
}

function Chooser({ date, onConfirm, onCancel, children }: Omit<Props, 'isVisible'>) {
  const { t } = useTranslation();
  const [start] = useState(() => date ?? new Date());
  const [chosen, setChosen] = useState<Date | undefined>(start);
  return (
    <>
      <FormDialogContent>{children(chosen ?? start, setChosen)}</FormDialogContent>
      <FormDialogActions>
        <Button variant="outlined" onPress={onCancel}>
          {t('cancel')}
        </Button>
        <Button color="primary" disabled={!chosen} onPress={() => chosen && onConfirm(chosen)}>
          {t('select')}
        </Button>
      </FormDialogActions>
    </>
  );
}
