import { useTranslation } from '@/i18n/useTranslation';
import { type TimesheetParams, TimesheetRoute } from '@/routes/clocking';
import { useGroupModulesContext } from '@/session/company/GroupModulesProvider';
import { useUserPermissionSettings } from '@/session/company/UserPermissionSettingsProvider';
import { createModalStack } from '@/ui/header/createModalStack';
import { closeButton } from '@/ui/header/HeaderBackButton';
import { IconButton } from '@/ui/IconButton';
import AddTimeEntryScreen from './entry/AddTimeEntryScreen';
import EditTimeEntryScreen from './entry/EditTimeEntryScreen';
import { TimesheetPeriodListScreen } from './periods/TimesheetPeriodListScreen';
import { TimesheetPeriodScreen } from './periods/TimesheetPeriodScreen';
import { TimesheetWeekScreen } from './week/TimesheetWeekScreen';

const Stack = createModalStack<TimesheetParams>();

/** The member's own hours: pay periods, their weeks, and what stands in them. */
export default function TimesheetNavigator() {
  const { t } = useTranslation();
  const { manager, employee } = useUserPermissionSettings().timeEntryPermissionSettings;
  const { showTimesheets, isLoadingGroupModules } = useGroupModulesContext();
  const canCreate =
    (manager.canCreate || employee.canCreate) && showTimesheets && !isLoadingGroupModules;
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={TimesheetRoute.TimesheetPeriodListView}
        component={TimesheetPeriodListScreen}
        options={{ title: t('timesheet:listTitle'), headerLeft: closeButton() }}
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
                    // A week may begin before its period.
                    fromDate: Math.max(Number(params.weekTs), params.fromDate.toMillis()),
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
  );
}
