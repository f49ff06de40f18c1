import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStoredMap } from '@/core/startup/storage';
import { useTranslation } from '@/i18n/useTranslation';
import { isWebAddress } from '@/platform/isWebAddress';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { IconButton } from '@/ui/IconButton';
import { AppModal } from '@/ui/overlay/AppModal';
import { theme } from '@/ui/theme';
import { WebPage } from '@/ui/WebPage';
import { useSystemAnnouncements } from './useSystemAnnouncements';

/** Shows a page to everybody who uses the app, again some time after it was closed. */
export function SystemAnnouncementModal() {
  const { t } = useTranslation();
  const [announcement] = useSystemAnnouncements().systemAnnouncements;
  const [closings, setClosings] = useStoredMap<Record<string, number>>('system-announcement', {});
  const [isVisible, setIsVisible] = useState(false);

  const { _id = '', contentURL = '', delayDuration = 0 } = announcement ?? {};
  const closedAt = closings[_id];
  useEffect(() => {
    const isDue = closedAt === undefined || Date.now() - closedAt > delayDuration;
    setIsVisible(isDue && isWebAddress(contentURL));
  }, [contentURL, closedAt, delayDuration]);

  const close = () => {
    setIsVisible(false);
    void setClosings((current) => ({ ...current, [_id]: Date.now() }));
  };
  const title = t('announcement:list.title');
  return (
    <AppModal isVisible={isVisible} onBackdropPress={close} label={title}>
      <View style={styles.panel}>
        <IconButton
          icon="material-community/close"
          label={t('close')}
          onPress={close}
          style={styles.close}
        />
        <Page uri={contentURL} title={title} />
      </View>
    </AppModal>
  );
}

function Page({ uri, title }: { uri: string; title: string }) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={styles.page}>
      <WebPage uri={uri} title={title} onLoad={() => setIsLoading(false)} />
      {isLoading && <LoadingOverlay />}
    </View>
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
  page: { flex: 1 },
});
