import { type NotificationsParams, NotificationsScreenRoute } from '@/routes/home';
import { createTabNavigator } from '@/ui/header/createTabNavigator';
import { NotificationsListScreen } from './NotificationsListScreen';

export default createTabNavigator<NotificationsParams, NotificationsScreenRoute.List>(
  NotificationsScreenRoute.List,
  NotificationsListScreen,
  'notifications:title',
);
