import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Validators } from '@/model/organisation/validation/Validators';
import { EditValueDialog } from '@/ui/overlay/EditValueDialog';
import type { EditTextDialog } from './EditTextDialog';

type Props = Omit<ComponentProps<typeof EditTextDialog>, 'textAffix' | 'multiline'>;

export function EditEmailDialog({ required = false, onEditValue, ...dialog }: Props) {
  const { t } = useTranslation();
  return (
    <EditValueDialog
      {...dialog}
      textAffix={t('settings:email')}
      inputMode="email"
      autoComplete="email"
      isValid={(text) => (text ? !Validators.email(text) : !required)}
      invalidText={t('validationErrors.email')}
      // Keyboards add a space after an address that they propose.
      onEditValue={(text) => onEditValue(text.trim())}
    />
  );
}
