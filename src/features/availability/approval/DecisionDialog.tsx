import { useTranslation } from '@/i18n/useTranslation';
import { Dialog } from '@/ui/overlay/Dialog';
import type { AnyAvailability } from '../useAvailability';
import { type Decision, useDecideAvailability } from './useDecideAvailability';

const questions = {
  approve: {
    title: 'actionsheet.confirm',
    message: 'availability:detail.confirmApproval',
    ok: 'shared:actions.confirm',
  },
  refuse: {
    title: 'availability:detail.refuse',
    message: 'availability:detail.confirmRefuse',
    ok: undefined,
  },
  delete: {
    title: 'actionsheet.confirm',
    message: 'availability:detail.confirmDelete',
    ok: 'shared:actions.confirm',
  },
} as const;

interface Props {
  availability: AnyAvailability;
  /** What is about to be decided, and on what; without it nothing is asked. */
  question: { decision: Decision; shown: AnyAvailability } | undefined;
  onDismiss: () => void;
  onOutdated: () => void;
  onDone: () => void;
}

/** Asks once more, and stays with what was typed until the decision counts. */
export function DecisionDialog({ availability, question, onDismiss, onOutdated, onDone }: Props) {
  const { t } = useTranslation();
  const { run, isRunning } = useDecideAvailability({
    availability,
    onOutdated() {
      onDismiss();
      onOutdated();
    },
    onDone() {
      onDismiss();
      onDone();
    },
  });
  const decision = question?.decision;
  const { title, message, ok } = questions[decision ?? 'approve'];
  const isApproval = decision === 'approve';
  return (
    <Dialog
      visible={!!decision}
      title={t(title)}
      contentText={t(message)}
      iconVariant={isApproval ? 'success' : 'error'}
      iconName={isApproval ? 'material-community/check' : 'material-community/alert'}
      hasNote={decision === 'refuse'}
      isBusy={isRunning}
      primaryActionText={ok ? t(ok) : t('ok').toUpperCase()}
      secondaryButtonText={t('cancel')}
      confirmAction={(reason) => question && void run(question.decision, reason, question.shown)}
      onDismiss={onDismiss}
    />
  );
}
