import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from '@/i18n/useTranslation';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { SettingsDeactivationRoute, type SettingsDeactivationParams } from '@/routes/people';
import { closeWith } from '@/ui/header/HeaderBackButton';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { screenLayout } from '@/ui/screenLayout';
import { DeactivationConfirmationScreen } from './DeactivationConfirmationScreen';
import { DeactivationReasonScreen } from './DeactivationReasonScreen';

const Stack = createNativeStackNavigator<SettingsDeactivationParams>();

/** Asks for one's own account to be deactivated. */
export default function SettingsDeactivationNavigator({
  navigation,
  route,
}: ScreenProps<MainParams, MainNavigatorRoute.Deactivation>) {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  return (
    <>
      <StatusBar style="light" />
      <Stack.Navigator
        screenLayout={screenLayout}
        screenOptions={{ ...headerBarStyle, title: t('settings:deactivation') }}
      >
        <Stack.Screen
          name={SettingsDeactivationRoute.Confirmation}
          component={DeactivationConfirmationScreen}
          initialParams={route.params}
          options={{ headerLeft: closeWith(navigation.goBack) }}
        />
        <Stack.Screen
          name={SettingsDeactivationRoute.Reason}
          component={DeactivationReasonScreen}
        />
      </Stack.Navigator>
    </>
  );
}
