import { useTranslation } from '@/i18n/useTranslation';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { SettingsDeactivationRoute, type SettingsDeactivationParams } from '@/routes/people';
import { createModalStack } from '@/ui/header/createModalStack';
import { closeButton } from '@/ui/header/HeaderBackButton';
import { DeactivationConfirmationScreen } from './DeactivationConfirmationScreen';
import { DeactivationReasonScreen } from './DeactivationReasonScreen';

const Stack = createModalStack<SettingsDeactivationParams>();

/** Asks for one's own account to be deactivated. */
export default function SettingsDeactivationNavigator({
  route,
}: ScreenProps<MainParams, MainNavigatorRoute.Deactivation>) {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenOptions={{ title: t('settings:deactivation') }}>
      <Stack.Screen
        name={SettingsDeactivationRoute.Confirmation}
        component={DeactivationConfirmationScreen}
        initialParams={route.params}
        options={{ headerLeft: closeButton() }}
      />
      <Stack.Screen name={SettingsDeactivationRoute.Reason} component={DeactivationReasonScreen} />
    </Stack.Navigator>
  );
}
