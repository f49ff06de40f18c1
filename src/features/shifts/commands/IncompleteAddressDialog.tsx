import { useTranslation } from '@/i18n/useTranslation';
import { Dialog } from '@/ui/overlay/Dialog';

interface Props {
  isVisible: boolean;
  onDismiss: () => void;
}

/** Candidates would not know where to go. */
export function IncompleteAddressDialog({ isVisible, onDismiss }: Props) {
  const { t } = useTranslation();
  return (
    <Dialog
      visible={isVisible}
      iconName="material/wrong-location"
      iconVariant="warning"
      title={t('event:manageShift.publish.external.incompleteAddressTitle')}
      contentText={t('event:manageShift.publish.external.incompleteAddressDesc')}
      primaryActionText={t('ok').toUpperCase()}
      confirmAction={onDismiss}
      onDismiss={onDismiss}
    />
  );
}
