import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from '@/i18n/useTranslation';
import {
  AvailabilityApprovalListModalRoute,
  type AvailabilityApprovalListParams,
} from '@/routes/availability';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { closeWith } from '@/ui/header/HeaderBackButton';
import { BackButton, useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { screenLayout } from '@/ui/screenLayout';
import { theme } from '@/ui/theme';
import { AvailabilityApprovalTabsScreen } from './AvailabilityApprovalTabsScreen';
import AvailabilityDetailScreen from './AvailabilityDetailScreen';

const Stack = createNativeStackNavigator<AvailabilityApprovalListParams>();

/** What waits for a manager: the list, or the one that a notification speaks of. */
export default function AvailabilityApprovalListModalScreen({
  navigation,
}: ScreenProps<MainParams, MainNavigatorRoute.AvailabilityList>) {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  return (
    <>
      <StatusBar style="light" />
      <Stack.Navigator screenLayout={screenLayout} screenOptions={headerBarStyle}>
        <Stack.Screen
          name={AvailabilityApprovalListModalRoute.List}
          component={AvailabilityApprovalTabsScreen}
          options={{
            title: t('dashboard:availabilityToApprove'),
            headerLeft: closeWith(navigation.goBack),
          }}
        />
        <Stack.Screen
          name={AvailabilityApprovalListModalRoute.Detail}
          component={AvailabilityDetailScreen}
          options={{
            title: t('availability:detail.title'),
            headerLeft: () => <BackButton color={theme.colors.white} />,
          }}
        />
      </Stack.Navigator>
    </>
  );
}
