import { useTranslation } from '@/i18n/useTranslation';
import { useDialogsContext } from '@/http/DialogsContext';

/** Asks before a role is given or taken for good. */
export function useConfirm() {
  const { t } = useTranslation();
  const { confirm } = useDialogsContext();
  return (message: string, action: () => void) =>
    confirm(action, {
      title: t('actionsheet.confirm'),
      message,
      okLabel: t('shared:actions.confirm'),
      variant: 'error',
    });
}
