import { useTranslation } from '@/i18n/useTranslation';
import {
  formatTypedPhoneNumber,
  isPhoneNumber,
  toServiceNumber,
} from '@/model/formatting/phoneNumbers';
import type { Editing } from '@/ui/overlay/EditDialog';
import { EditValueDialog } from '@/ui/overlay/EditValueDialog';

interface Props extends Editing<string> {
  title: string;
  required?: boolean;
  /** For one that only people read. */
  asTyped?: boolean;
}

export function EditPhoneDialog({ required = false, asTyped = false, ...dialog }: Props) {
  const { t } = useTranslation();
  return (
    <EditValueDialog
      {...dialog}
      onEditValue={async (text) => dialog.onEditValue(asTyped ? text : await toServiceNumber(text))}
      textAffix={t('settings:phone')}
      inputMode="tel"
      autoComplete="tel"
      format={formatTypedPhoneNumber}
      isValid={(text) => (text ? isPhoneNumber(text) : !required)}
      invalidText={t('validationErrors.phone')}
    />
  );
}
