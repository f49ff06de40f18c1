/*
 * Shows the first system announcement as a web page in a modal while it is due and has its turn.
 * Closing it stores the time under the announcement's id. The next answer from the service is
 * measured against that time, so the same announcement can return after its delay.
 */
import { StyleSheet, View } from 'react-native';
import { useStoredMap } from '@/startup/storage';
import { useTranslation } from '@/i18n/useTranslation';
import { isWebAddress } from '@/platform/isWebAddress';
import { LoadedPage } from '@/ui/display/LoadedPage';
import { IconButton } from '@/ui/IconButton';
import { AppModal } from '@/ui/overlay/AppModal';
import { theme } from '@/ui/theme';
import { useSystemAnnouncements } from './useSystemAnnouncements';
import { useTurn } from './useTurn';

/** Shows a page to everybody who uses the app, again some time after it was closed. */
export function SystemAnnouncementModal() {
  const { t } = useTranslation();
  const { systemAnnouncements, askedAt } = useSystemAnnouncements();
  const [closings, setClosings] = useStoredMap<Record<string, number>>('system-announcement', {});

  const { _id = '', contentURL = '', delayDuration = 0 } = systemAnnouncements[0] ?? {};
  const closedAt = closings[_id];
  // With a delay of 5000, an announcement closed at 12000 stays away for an answer from 10000
  // (-2000) and is due for one from 20000 (8000).
  const isDue = closedAt === undefined || askedAt - closedAt > delayDuration;

  const isItsTurn = useTurn(isDue && isWebAddress(contentURL));
  // Keeps the closing times of other announcements.
  const close = () => void setClosings((current) => ({ ...current, [_id]: Date.now() }));
  const title = t('announcement:list.title');
  return (
    <AppModal isVisible={isItsTurn} onBackdropPress={close} label={title}>
      <View style={styles.panel}>
        <IconButton
          icon="material-community/close"
          label={t('close')}
          onPress={close}
          style={styles.close}
        />
        <LoadedPage uri={contentURL} title={title} />
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  panel: {
    height: '50%',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: theme.colors.white,
  },
  close: { alignSelf: 'flex-end' },
});
