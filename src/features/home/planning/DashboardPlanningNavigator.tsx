import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from '@/i18n/useTranslation';
import { type DashboardPlanningParams, DashboardPlanningModalRoute } from '@/routes/home';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { DashboardPlanningScreen } from './DashboardPlanningScreen';

const Stack = createNativeStackNavigator<DashboardPlanningParams>();

/** The member's own schedule, above the tabs. */
export default function DashboardPlanningNavigator({
  navigation,
}: ScreenProps<MainParams, MainNavigatorRoute.DashboardPlanning>) {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  return (
    <>
      <StatusBar style="light" />
      <Stack.Navigator screenOptions={headerBarStyle}>
        <Stack.Screen
          name={DashboardPlanningModalRoute.List}
          component={DashboardPlanningScreen}
          options={{
            title: t('dashboard:mySchedule'),
            headerLeft: ({ tintColor }) => (
              <HeaderBackButton tintColor={tintColor} onPress={navigation.goBack} />
            ),
          }}
        />
      </Stack.Navigator>
    </>
  );
}
