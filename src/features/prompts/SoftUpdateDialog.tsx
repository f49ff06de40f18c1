/*
 * Offers a newer version of the app when the installed one is behind and that version was not
 * offered before. Confirming and dismissing both record the suggested version, which ends this
 * dialog's turn and lets the next prompt show.
 */
import { needsUpdate } from '@/startup/needsUpdate';
import { useStoredMap, useStoredString } from '@/startup/storage';
import { useDeviceInfo } from '@/session/useDeviceInfo';
import { useStoreUrl } from '@/startup/useStoreUrl';
import { useTranslation } from '@/i18n/useTranslation';
import { openOwnAddress } from '@/platform/openOutside';
import { Dialog } from '@/ui/overlay/Dialog';
import { useTurn } from './useTurn';

/** Recommends a newer version of the app, once for each. */
export function SoftUpdateDialog() {
  const { t } = useTranslation();
  const { version } = useDeviceInfo();
  const storeUrl = useStoreUrl();
  const suggested = useStoredString('suggestedVersion') ?? '';
  const [shown, setShown] = useStoredMap<Record<string, true>>('shownSoftUpdate', {});

  // The record is looked up by version: once 2.1.0 is marked, a later suggestion of 2.2.0 is due
  // again.
  const isItsTurn = useTurn(!shown[suggested] && needsUpdate(version, suggested));
  const markShown = () => void setShown({ [suggested]: true });
  return (
    <Dialog
      visible={isItsTurn}
      iconName="material-community/cellphone-arrow-down"
      iconVariant="info"
      title={t('softUpdate.title')}
      contentText={t('softUpdate.subtitle')}
      primaryActionText={t('softUpdate.buttonUpdate')}
      secondaryButtonText={t('softUpdate.buttonDismiss')}
      confirmAction={() => {
        // Without a store address nothing opens, but the version is still marked as shown.
        if (storeUrl) void openOwnAddress(storeUrl);
        markShown();
      }}
      onDismiss={markShown}
    />
  );
}
