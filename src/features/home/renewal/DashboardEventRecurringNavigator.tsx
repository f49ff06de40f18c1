import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from '@/i18n/useTranslation';
import {
  DashboardEventRecurringNavigatorRoute,
  type DashboardEventRecurringParams,
} from '@/routes/home';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { closeWith } from '@/ui/header/HeaderBackButton';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { screenLayout } from '@/ui/screenLayout';
import { ExpiringRecurringShiftList } from './ExpiringRecurringShiftList';
import { RenewRecurringShiftScreen } from './RenewRecurringShiftScreen';

const { Detail, List } = DashboardEventRecurringNavigatorRoute;
const Stack = createNativeStackNavigator<DashboardEventRecurringParams>();

/** The series that end soon, and above them the one that is to go on. */
export default function DashboardEventRecurringNavigator({
  navigation,
  route: { params },
}: ScreenProps<MainParams, MainNavigatorRoute.DashboardEventRecurring>) {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  return (
    <>
      <StatusBar style="light" />
      <Stack.Navigator screenLayout={screenLayout} screenOptions={headerBarStyle}>
        <Stack.Screen
          name={List}
          component={ExpiringRecurringShiftList}
          initialParams={params}
          options={{
            title: t('dashboard:renewList.title'),
            headerLeft: closeWith(navigation.goBack),
          }}
        />
        <Stack.Screen
          name={Detail}
          component={RenewRecurringShiftScreen}
          options={{ title: t('dashboard:renewList.renew') }}
        />
      </Stack.Navigator>
    </>
  );
}
