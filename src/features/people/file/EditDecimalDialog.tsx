import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { parseDecimal } from '@/ui/form/parseDecimal';
import { EditValueDialog } from '@/ui/overlay/EditValueDialog';

interface Props extends Pick<
  ComponentProps<typeof EditValueDialog>,
  'visible' | 'title' | 'textAffix' | 'isBusy' | 'onDismiss'
> {
  initialValue?: number;
  onEditValue: (value: number) => unknown;
}

export function EditDecimalDialog({ initialValue, onEditValue, ...dialog }: Props) {
  const { t } = useTranslation();
  return (
    <EditValueDialog
      {...dialog}
      initialValue={initialValue?.toString()}
      inputMode="decimal"
      isValid={(text) => /^-?\d+[.,]?\d*$/.test(text)}
      invalidText={t('validationErrors.pattern')}
      onEditValue={(text) => onEditValue(parseDecimal(text) ?? 0)}
    />
  );
}
