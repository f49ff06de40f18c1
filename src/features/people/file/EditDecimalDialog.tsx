import { useTranslation } from '@/i18n/useTranslation';
import { writeAmount } from '@/model/formatting/writeAmount';
import { parseDecimal } from '@/ui/form/parseDecimal';
import type { Editing } from '@/ui/overlay/EditDialog';
import { EditValueDialog } from '@/ui/overlay/EditValueDialog';

interface Props extends Editing<number> {
  title: string;
  textAffix: string;
}

export function EditDecimalDialog({ initialValue, onEditValue, ...dialog }: Props) {
  const { t } = useTranslation();
  return (
    <EditValueDialog
      {...dialog}
      initialValue={initialValue == null ? undefined : writeAmount(initialValue)}
      inputMode="decimal"
      isValid={(text) => /^-?\d+[.,]?\d*$/.test(text)}
      invalidText={t('validationErrors.pattern')}
      onEditValue={(text) => onEditValue(parseDecimal(text) ?? 0)}
    />
  );
}
