import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { type DashboardClockingParams, DashboardClockingRoute } from '@/routes/clocking';
import { closeButton } from '@/ui/header/HeaderBackButton';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { lazyScreen } from '@/ui/lazyScreen';
import { screenLayout } from '@/ui/screenLayout';
import ClockingHomeScreen from './home/ClockingHomeScreen';
import ClockingIrregularityScreen from './irregularity/ClockingIrregularityScreen';
import ClockingCustomFormScreen from './questionnaire/ClockingCustomFormScreen';

const TaskInfoScreen = lazyScreen(() => import('./tasks/TaskInfoScreen'));

const Stack = createNativeStackNavigator<DashboardClockingParams>();

/** Clocking a planned shift, and what has to be said about it. */
export default function DashboardClockingNavigator() {
  const { t } = useTranslation();
  const [isHome, setIsHome] = useState(true);
  const { headerBarStyle, headerBarStyleWhite } = useHeaderBarStyle();
  return (
    <>
      <StatusBar style={isHome ? 'dark' : 'light'} />
      <Stack.Navigator
        screenLayout={screenLayout}
        screenOptions={headerBarStyle}
        screenListeners={{ state: ({ data }) => setIsHome(data.state.index === 0) }}
      >
        <Stack.Screen
          name={DashboardClockingRoute.ClockingHome}
          component={ClockingHomeScreen}
          options={{
            ...headerBarStyleWhite,
            title: '',
            headerShadowVisible: false,
            headerLeft: closeButton(),
          }}
        />
        <Stack.Screen
          name={DashboardClockingRoute.ClockingIrregularity}
          component={ClockingIrregularityScreen}
          options={{ title: t('clocking:navTitle') }}
        />
        <Stack.Screen
          name={DashboardClockingRoute.ClockingTaskInfo}
          component={TaskInfoScreen}
          options={{ title: t('clocking:taskInfo.title') }}
        />
        <Stack.Screen
          name={DashboardClockingRoute.ClockingCustomForm}
          component={ClockingCustomFormScreen}
          options={{ title: '', gestureEnabled: false }}
        />
      </Stack.Navigator>
    </>
  );
}
