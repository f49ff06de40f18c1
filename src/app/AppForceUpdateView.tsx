import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { useStoredString } from '@/startup/storage';
import { useDeviceInfo } from '@/session/useDeviceInfo';
import { useStoreUrl } from '@/startup/useStoreUrl';
import { useTranslation } from '@/i18n/useTranslation';
import { openOwnAddress } from '@/platform/openOutside';
import { SvgXml } from '@/platform/svg';
import { Button } from '@/ui/Button';
import { ForceUpdateHeader } from '@/ui/ForceUpdateHeader';
import { Heading } from '@/ui/Heading';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

/** Stands in place of the whole app while it is too old for the service. */
export default function AppForceUpdateView() {
  const { t } = useTranslation();
  const { version } = useDeviceInfo();
  const minVersion = useStoredString('minVersion');
  const storeUrl = useStoreUrl();
  return (
    <Screen scroll backgroundColor={theme.colors.grey[100]} style={styles.screen}>
      <StatusBar style="dark" />
      <SvgXml xml={ForceUpdateHeader} width="100%" height={230} />
      <View style={styles.texts}>
        <Heading size={24} style={styles.centred}>
          {t('forceUpdate.title')}
        </Heading>
        <Text style={styles.centred}>
          {t('forceUpdate.subtitleVersion', { minVersion, version })}
        </Text>
        <Text style={styles.centred}>{t('forceUpdate.downloadVersion')}</Text>
        <Button color="primary" onPress={() => storeUrl && void openOwnAddress(storeUrl)}>
          {t('forceUpdate.update')}
        </Button>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { justifyContent: 'center' },
  texts: { padding: 24, gap: 16 },
  centred: { textAlign: 'center' },
});
