import { useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from '@/i18n/useTranslation';
import { type ScheduleParams, ScheduleScreenRoute } from '@/routes/home';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { DayScheduleScreen } from './DayScheduleScreen';

const Stack = createNativeStackNavigator<ScheduleParams>();

/** The tab of the schedule. */
export default function ScheduleStack() {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  return (
    <>
      {useIsFocused() && <StatusBar style="light" />}
      <Stack.Navigator screenOptions={headerBarStyle}>
        <Stack.Screen
          name={ScheduleScreenRoute.DaySchedule}
          component={DayScheduleScreen}
          options={{ title: t('schedule:title') }}
        />
      </Stack.Navigator>
    </>
  );
}
