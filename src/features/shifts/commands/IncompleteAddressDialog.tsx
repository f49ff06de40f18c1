import { useTranslation } from '@/i18n/useTranslation';
import { Dialog } from '@/ui/overlay/Dialog';

interface Props {
  isVisible: boolean;
  /** The shift has no location that could have an address. */
  needsLocation?: boolean;
  onDismiss: () => void;
}

/** Candidates would not know where to go. */
export function IncompleteAddressDialog({ isVisible, needsLocation, onDismiss }: Props) {
  const { t } = useTranslation();
  return (
    <Dialog
      visible={isVisible}
      iconName="material/wrong-location"
      iconVariant="warning"
      title={t('event:manageShift.publish.external.incompleteAddressTitle')}
      contentText={t(
        needsLocation
          ? 'placeholders.location'
          : 'event:manageShift.publish.external.incompleteAddressDesc',
      )}
      primaryActionText={t('ok').toUpperCase()}
      confirmAction={onDismiss}
      onDismiss={onDismiss}
    />
  );
}
