import { useTranslation } from '@/i18n/useTranslation';
import {
  formatTypedPhoneNumber,
  isPhoneNumber,
  toInternationalNumber,
} from '@/model/formatting/phoneNumbers';
import type { Editing } from '@/ui/overlay/EditDialog';
import { EditValueDialog } from '@/ui/overlay/EditValueDialog';

interface Props extends Editing<string> {
  title: string;
  required?: boolean;
}

export function EditPhoneDialog({ required = false, ...dialog }: Props) {
  const { t } = useTranslation();
  return (
    <EditValueDialog
      {...dialog}
      onEditValue={(text) => dialog.onEditValue(toInternationalNumber(text))}
      textAffix={t('settings:phone')}
      inputMode="tel"
      autoComplete="tel"
      format={formatTypedPhoneNumber}
      isValid={(text) => (text ? isPhoneNumber(text) : !required)}
      invalidText={t('validationErrors.phone')}
    />
  );
}
