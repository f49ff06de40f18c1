import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { formatTypedPhoneNumber } from '@/model/organisation/phoneNumbers';
import { EditValueDialog } from '@/ui/overlay/EditValueDialog';
import { validatePhoneNumber } from '@/ui/form/validators';
import type { EditTextDialog } from './EditTextDialog';

type Props = Omit<ComponentProps<typeof EditTextDialog>, 'textAffix' | 'multiline'>;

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
