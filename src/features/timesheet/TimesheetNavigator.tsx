import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from '@/i18n/useTranslation';
import { type TimesheetParams, TimesheetRoute } from '@/routes/clocking';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { useGroupModulesContext } from '@/session/company/GroupModulesProvider';
import { useUserPermissionSettings } from '@/session/company/UserPermissionSettingsProvider';
import { closeWith } from '@/ui/header/HeaderBackButton';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { IconButton } from '@/ui/IconButton';
import { screenLayout } from '@/ui/screenLayout';
import AddTimeEntryScreen from './entry/AddTimeEntryScreen';
import EditTimeEntryScreen from './entry/EditTimeEntryScreen';
import { TimesheetPeriodListScreen } from './periods/TimesheetPeriodListScreen';
import { TimesheetPeriodScreen } from './periods/TimesheetPeriodScreen';
import { TimesheetWeekScreen } from './week/TimesheetWeekScreen';

const Stack = createNativeStackNavigator<TimesheetParams>();

/** The member's own hours: pay periods, their weeks, and what stands in them. */
export default function TimesheetNavigator({
  navigation,
}: ScreenProps<MainParams, MainNavigatorRoute.TimesheetList>) {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  const { manager, employee } = useUserPermissionSettings().timeEntryPermissionSettings;
  const { showTimesheets, isLoadingGroupModules } = useGroupModulesContext();
  const canCreate =
    (manager.canCreate || employee.canCreate) && showTimesheets && !isLoadingGroupModules;
  return (
    <>
      <StatusBar style="light" />
      <Stack.Navigator screenLayout={screenLayout} screenOptions={headerBarStyle}>
        <Stack.Screen
          name={TimesheetRoute.TimesheetPeriodListView}
          component={TimesheetPeriodListScreen}
          options={{
            title: t('timesheet:listTitle'),
            headerLeft: closeWith(navigation.goBack),
          }}
        />
        <Stack.Screen
          name={TimesheetRoute.TimesheetWeekView}
          component={TimesheetWeekScreen}
          options={({ navigation: { navigate }, route: { params } }) => ({
            title: '',
            headerRight: ({ tintColor }) =>
              canCreate && (
                <IconButton
                  icon="material-community/plus"
                  label={t('timesheet:title')}
                  color={tintColor}
                  onPress={() =>
                    navigate(TimesheetRoute.AddTimeEntry, {
                      // The same day on the clock of the phone, with which the form works.
                      fromDate: params.fromDate
                        .setZone('default', { keepLocalTime: true })
                        .toMillis(),
                    })
                  }
                />
              ),
          })}
        />
        <Stack.Screen
          name={TimesheetRoute.TimesheetPeriodView}
          component={TimesheetPeriodScreen}
          options={{ title: '' }}
        />
        <Stack.Screen
          name={TimesheetRoute.AddTimeEntry}
          component={AddTimeEntryScreen}
          options={{ title: t('timesheet:title') }}
        />
        <Stack.Screen
          name={TimesheetRoute.EditTimeEntry}
          component={EditTimeEntryScreen}
          options={{ title: t('timesheet:editTimeEntryForm.title') }}
        />
      </Stack.Navigator>
    </>
  );
}
