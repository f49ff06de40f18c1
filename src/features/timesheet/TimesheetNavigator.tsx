import { useTranslation } from '@/i18n/useTranslation';
import { type TimesheetParams, TimesheetRoute } from '@/routes/clocking';
import { createModalStack } from '@/ui/header/createModalStack';
import { closeButton } from '@/ui/header/HeaderBackButton';
import AddTimeEntryScreen from './entry/AddTimeEntryScreen';
import EditTimeEntryScreen from './entry/EditTimeEntryScreen';
import { TimesheetPeriodListScreen } from './periods/TimesheetPeriodListScreen';
import { TimesheetPeriodScreen } from './periods/TimesheetPeriodScreen';
import { TimesheetWeekScreen } from './week/TimesheetWeekScreen';

const Stack = createModalStack<TimesheetParams>();

/** The member's own hours: pay periods, their weeks, and what stands in them. */
export default function TimesheetNavigator() {
  const { t } = useTranslation();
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
        options={{ title: '' }}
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
