import { type AddTimeEntryParams, TimesheetRoute } from '@/routes/clocking';
import { createModalNavigator } from '@/ui/header/createModalNavigator';
import AddTimeEntryScreen from './entry/AddTimeEntryScreen';

export default createModalNavigator<AddTimeEntryParams, TimesheetRoute.Timesheet>(
  TimesheetRoute.Timesheet,
  AddTimeEntryScreen,
  'timesheet:title',
);
