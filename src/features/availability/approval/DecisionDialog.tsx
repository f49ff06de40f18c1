import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Dialog } from '@/ui/overlay/Dialog';
import type { Decision } from './useDecideAvailability';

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

interface Props extends ComponentProps<typeof Dialog> {
  /** What is about to be decided. */
  decision: Decision | undefined;
}

/** Asks once more before somebody decides on an availability. */
export function DecisionDialog({ decision, ...dialog }: Props) {
  const { t } = useTranslation();
  const { title, message, ok } = questions[decision ?? 'approve'];
  const isApproval = decision === 'approve';
  return (
    <Dialog
      {...dialog}
      title={t(title)}
      contentText={t(message)}
      iconVariant={isApproval ? 'success' : 'error'}
      iconName={isApproval ? 'material-community/check' : 'material-community/alert'}
      hasNote={decision === 'refuse'}
      noteLabel={t('availability:detail.denyReason')}
      primaryActionText={ok ? t(ok) : t('ok').toUpperCase()}
      secondaryButtonText={t('cancel')}
    />
  );
}
