import { SettingsDeactivationRoute, type SettingsDeactivationParams } from '@/routes/people';
import { NotBuiltYet } from '@/ui/display/NotBuiltYet';
import { createModalNavigator } from '@/ui/header/createModalNavigator';

export default createModalNavigator<SettingsDeactivationParams, SettingsDeactivationRoute.Reason>(
  SettingsDeactivationRoute.Reason,
  NotBuiltYet,
  'settings:deactivation',
);
