import { StyleSheet, View } from 'react-native';
import { httpClient, httpClientNotAuthenticated } from '@/http/httpClients';
import { ofDevice } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { readPositionAccess } from '@/platform/position';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { useDeviceInfo } from '@/session/useDeviceInfo';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/http/useWrite';
import { useAppConfigContext } from '@/startup/AppConfigContext';
import { Button } from '@/ui/Button';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const PRODUCTION = 'PROD';

/** A test build goes over to the production service until it ends. */
function useSwitchToProduction() {
  const { prodApiUrl, prodApiChatUrl, overrideConfig } = useAppConfigContext();
  const { logout } = useSessionActions();
  return useWrite({
    mayRepeat: true,
    async write() {
      // First: the other service must not see what this one has handed out.
      await logout();
      overrideConfig({ apiUrl: prodApiUrl, apiChatUrl: prodApiChatUrl, env: PRODUCTION });
      await Promise.all([httpClient.toggleEnv(), httpClientNotAuthenticated.toggleEnv()]);
    },
  });
}

/** What people are asked for who need help. */
export default function DeviceInfoScreen() {
  const { t } = useTranslation();
  const { env } = useAppConfigContext();
  const { bundleId, versionReadable, manufacturer, model, systemVersion } = useDeviceInfo();
  const { data: access } = useRead({
    queryKey: ['position-access'],
    queryFn: readPositionAccess,
    meta: ofDevice,
  });
  const isMotionReduced = useReducedMotion();
  const { run, isRunning } = useSwitchToProduction();

  const onOrOff = (isOn: boolean) =>
    t(isOn ? 'settings:deviceInfo.locationEnabled' : 'settings:deviceInfo.locationDisabled');
  const facts = [
    [t('settings:deviceInfo.environment'), bundleId && `${bundleId} (${env})`],
    [t('settings:deviceInfo.version'), versionReadable],
    [t('settings:deviceInfo.manufacturer'), manufacturer],
    [t('settings:deviceInfo.model'), model],
    [t('settings:deviceInfo.systemVersion'), systemVersion],
    [t('settings:deviceInfo.location'), onOrOff(!!access?.isGranted), access?.accuracy],
    [t('settings:deviceInfo.animations'), onOrOff(!isMotionReduced)],
  ];
  return (
    <Screen scroll style={styles.page}>
      {facts.map(
        ([label, ...values]) =>
          !!values[0] && (
            <View key={label} style={styles.fact}>
              <Text weight="semiBold" color={grey[700]}>
                {label}
              </Text>
              {values.filter(Boolean).map((value) => (
                <Text key={value} size={12} color={grey[700]}>
                  {value}
                </Text>
              ))}
            </View>
          ),
      )}
      {env !== PRODUCTION && (
        <Button variant="outlined" loading={isRunning} onPress={run}>
          Switch environnement
        </Button>
      )}
    </Screen>
  );
}

const { grey } = theme.colors;

const styles = StyleSheet.create({ page: { gap: 20, padding: 16 }, fact: { gap: 8 } });
