import { useTranslation } from '@/i18n/useTranslation';
import { Validators } from '@/model/validation/Validators';
import type { Editing } from '@/ui/overlay/EditDialog';
import { EditValueDialog } from '@/ui/overlay/EditValueDialog';

interface Props extends Editing<string> {
  title: string;
  required?: boolean;
}

export function EditEmailDialog({ required = false, ...dialog }: Props) {
  const { t } = useTranslation();
  return (
    <EditValueDialog
      {...dialog}
      textAffix={t('settings:email')}
      inputMode="email"
      autoComplete="email"
      isValid={(text) => (text ? !Validators.email(text) : !required)}
      invalidText={t('validationErrors.email')}
    />
  );
}
