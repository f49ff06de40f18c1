import { useTranslation } from '@/i18n/useTranslation';
import { formatTypedPhoneNumber } from '@/model/formatting/phoneNumbers';
import type { Editing } from '@/ui/overlay/EditDialog';
import { EditValueDialog } from '@/ui/overlay/EditValueDialog';
import { validatePhoneNumber } from '@/ui/form/validators';

interface Props extends Editing<string> {
  title: string;
  required?: boolean;
}

export function EditPhoneDialog({ required = false, ...dialog }: Props) {
  const { t } = useTranslation();
  return (
    <EditValueDialog
      {...dialog}
      textAffix={t('settings:phone')}
      inputMode="tel"
      autoComplete="tel"
      format={formatTypedPhoneNumber}
      isValid={(text) => (text ? validatePhoneNumber(text) : !required)}
      invalidText={t('validationErrors.phone')}
    />
  );
}
