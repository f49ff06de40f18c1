import { DashboardEventListNavigatorRoute } from '@/routes/home';
import { createModalNavigator } from '@/ui/header/createModalNavigator';
import { DashboardEventListScreen } from './DashboardEventListScreen';

export default createModalNavigator(
  DashboardEventListNavigatorRoute.List,
  DashboardEventListScreen,
);
