import { useDialogsContext } from '@/http/DialogsContext';
import { QuestionError } from '@/http/QuestionError';
import { useTranslation } from '@/i18n/useTranslation';
import type { Warning } from './findWarning';

/** Ends a write with the question whether somebody gets a shift all the same. */
export function useWarningQuestion() {
  const { t } = useTranslation();
  const { confirm } = useDialogsContext();
  return ({ message, warningMessages }: Warning, goOn: () => void) =>
    new QuestionError(() =>
      confirm(goOn, {
        title: t('actionsheet.confirm_title'),
        message: [message, ...warningMessages].join('\n\n'),
        okLabel: t('yes'),
        cancelLabel: t('no'),
        variant: 'warning',
      }),
    );
}
