import { type ReactNode, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '../Button';
import { FormSubmitContext } from '../form/FormSubmitContext';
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

function Chooser({ onConfirm, onCancel, children, ...rest }: Omit<Props, 'isVisible'>) {
  const { t } = useTranslation();
  const { date, minimumDate, maximumDate } = rest;
  const [start] = useState(() => clamp(date ?? new Date(), minimumDate, maximumDate));
  const [chosen, setChosen] = useState<Date | undefined>(start);
  const choose = () => chosen && onConfirm(chosen);
  return (
    <FormSubmitContext value={choose}>
      <FormDialogContent>{children(chosen ?? start, setChosen)}</FormDialogContent>
      <FormDialogActions>
        <Button variant="outlined" onPress={onCancel}>
          {t('cancel')}
        </Button>
        <Button color="primary" disabled={!chosen} onPress={choose}>
          {t('select')}
        </Button>
      </FormDialogActions>
    </FormSubmitContext>
  );
}

/** A start beyond the bounds could be chosen as it is. */
const clamp = (date: Date, minimum: Date | number = -Infinity, maximum: Date | number = Infinity) =>
  new Date(Math.min(Math.max(+date, +minimum), +maximum));
