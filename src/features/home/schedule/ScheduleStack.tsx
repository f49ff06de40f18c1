import { type ScheduleParams, ScheduleScreenRoute } from '@/routes/home';
import { createTabNavigator } from '@/ui/header/createTabNavigator';
import { DayScheduleScreen } from './DayScheduleScreen';

export default createTabNavigator<ScheduleParams, ScheduleScreenRoute.DaySchedule>(
  ScheduleScreenRoute.DaySchedule,
  DayScheduleScreen,
  'schedule:title',
);
