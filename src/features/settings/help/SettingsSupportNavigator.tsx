import type { SettingsSupportParams } from '@/routes/people';
import { NotBuiltYet } from '@/ui/display/NotBuiltYet';
import { createModalNavigator } from '@/ui/header/createModalNavigator';

export default createModalNavigator<SettingsSupportParams, 'SettingsSupport'>(
  'SettingsSupport',
  NotBuiltYet,
  'settings:contactSupport',
);
