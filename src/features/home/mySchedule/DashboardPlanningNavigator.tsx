import { type DashboardPlanningParams, DashboardPlanningModalRoute } from '@/routes/home';
import { createModalNavigator } from '@/ui/header/createModalNavigator';
import { DashboardPlanningScreen } from './DashboardPlanningScreen';

export default createModalNavigator<DashboardPlanningParams, DashboardPlanningModalRoute.List>(
  DashboardPlanningModalRoute.List,
  DashboardPlanningScreen,
  'dashboard:mySchedule',
);
