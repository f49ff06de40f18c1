import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { Button } from '@/ui/Button';
import { ClockingField } from '@/ui/controls/ClockingField';
import { parseDecimal } from '@/ui/form/parseDecimal';
import { TextField } from '@/ui/form/TextField';
import { FormDialog, FormDialogActions, FormDialogContent } from '@/ui/overlay/FormDialog';

interface Props {
  /** The premium's name. */
  title: string;
  amount: number;
  onChange: (amount: number) => void;
}

export function PremiumAmountTile({ title, amount, onChange }: Props) {
  const { formatMoney } = useLocalization();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <ClockingField title={title} label={formatMoney(amount)} onPress={() => setIsOpen(true)} />
      <FormDialog isVisible={isOpen} title={title} onBackdropPress={close}>
        <AmountForm
          title={title}
          amount={amount}
          onDismiss={close}
          onSave={(next) => {
            close();
            onChange(next);
          }}
        />
      </FormDialog>
    </>
  );
}

interface FormProps extends Pick<Props, 'title' | 'amount'> {
  onSave: (amount: number) => void;
  onDismiss: () => void;
}

function AmountForm({ title, amount, onSave, onDismiss }: FormProps) {
  const { t } = useTranslation();
  const [text, setText] = useState(() => amount.toFixed(2));
  const next = parseDecimal(text);
  const save = next !== null && next >= 0 ? () => onSave(next) : undefined;
  return (
    <>
      <FormDialogContent>
        <TextField
          value={text}
          onTextChange={setText}
          onSubmitEditing={save}
          extraProps={{ autoFocus: true, inputMode: 'decimal', 'aria-label': title }}
        />
      </FormDialogContent>
      <FormDialogActions>
        <Button variant="outlined" onPress={onDismiss}>
          {t('cancel')}
        </Button>
        <Button color="primary" disabled={!save} onPress={save}>
          {t('save')}
        </Button>
      </FormDialogActions>
    </>
  );
}
