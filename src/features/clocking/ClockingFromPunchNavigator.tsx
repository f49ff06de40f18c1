import { useTranslation } from '@/i18n/useTranslation';
import { type ClockingFromPunchParams, ClockingFromPunchRoute } from '@/routes/clocking';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { createModalStack } from '@/ui/header/createModalStack';
import { closeButton } from '@/ui/header/HeaderBackButton';
import { IconButton } from '@/ui/IconButton';
import ClockingFromPunchScreen from './fromPunch/ClockingFromPunchScreen';
import { OutOfZoneScreen } from './fromPunch/OutOfZoneScreen';
import ClockingIrregularityScreen from './irregularity/ClockingIrregularityScreen';
import ClockingCustomFormScreen from './questionnaire/ClockingCustomFormScreen';

const Stack = createModalStack<ClockingFromPunchParams>();

/** Clocking in without a planned shift. */
export default function ClockingFromPunchNavigator({
  navigation,
}: ScreenProps<MainParams, MainNavigatorRoute.Clocking>) {
  const { t } = useTranslation();
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={ClockingFromPunchRoute.FromPunch}
        component={ClockingFromPunchScreen}
        options={{ title: t('clocking:fromPunch.navTitle'), headerLeft: closeButton() }}
      />
      <Stack.Screen
        name={ClockingFromPunchRoute.Irregularity}
        component={ClockingIrregularityScreen}
        options={{
          title: t('clocking:navTitle'),
          headerLeft: ({ tintColor }) => (
            <IconButton
              icon="material-community/chevron-left"
              label={t('close')}
              color={tintColor}
              onPress={navigation.goBack}
            />
          ),
        }}
      />
      <Stack.Screen
        name={ClockingFromPunchRoute.OutOfZone}
        component={OutOfZoneScreen}
        options={{ title: t('clocking:navTitle'), gestureEnabled: false }}
      />
      <Stack.Screen
        name={ClockingFromPunchRoute.CustomForm}
        component={ClockingCustomFormScreen}
        options={{ title: '', gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}
