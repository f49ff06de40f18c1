/*
 * Shows a title and a text in a dialog that has no closed state of its own: the parent opens it by
 * mounting it and has to unmount it in onDismiss.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Dialog } from '@/ui/overlay/Dialog';

export type Explanation = { title: string; info: string };

interface Props extends Explanation {
  onDismiss: () => void;
}

/** Explains a figure, as long as it is mounted. */
export function EventDetailInfoDialog({ title, info, onDismiss }: Props) {
  const { t } = useTranslation();
  return (
    <Dialog
      visible
      title={title}
      contentText={info}
      primaryActionText={t('done')}
      confirmAction={onDismiss}
      onDismiss={onDismiss}
    />
  );
}
