import { useDialogsContext } from '@/http/DialogsContext';
import { useTranslation } from '@/i18n/useTranslation';
import type { Warning } from './findWarning';

/** Asks whether somebody gets a shift all the same. */
export function useWarningQuestion() {
  const { t } = useTranslation();
  const { confirm } = useDialogsContext();
  return ({ message, warningMessages }: Warning, goOn: () => void) =>
    confirm(goOn, {
      title: t('actionsheet.confirm_title'),
      message: [message, ...warningMessages].join('\n\n'),
      okLabel: t('yes'),
      cancelLabel: t('no'),
      variant: 'warning',
    });
}
