import { useTranslation } from '@/i18n/useTranslation';
import { Dialog } from '@/ui/overlay/Dialog';
import type { QuestionStep } from './EventCommandStep';
import { skippedConfirmations } from './skippedConfirmations';
import { useEventActionOptions } from './useEventActionOptions';

interface Props {
  step: QuestionStep;
  visible: boolean;
  isBusy: boolean;
  confirmAction: (note: string) => void;
  onDismiss: () => void;
}

/** Asks whether an action on a shift is meant. */
export function EventActionsDialog({ step, ...rest }: Props) {
  const { t } = useTranslation();
  const { event, actionCode, message, warningMessages, note, sentNote } = step;
  const { look, description } = useEventActionOptions(event, actionCode);
  return (
    <Dialog
      {...look}
      {...rest}
      title={t('actionsheet.confirm_title')}
      contentText={message ?? description}
      warningMessages={warningMessages}
      hasNote={note}
      initialNote={sentNote}
      primaryActionText={t('yes')}
      secondaryButtonText={t('no')}
      handleSkipModal={(checked) => checked && void skippedConfirmations.add(actionCode)}
    />
  );
}
