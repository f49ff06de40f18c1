import type { SettingsTipsParams } from '@/routes/people';
import { NotBuiltYet } from '@/ui/display/NotBuiltYet';
import { createModalNavigator } from '@/ui/header/createModalNavigator';

export default createModalNavigator<SettingsTipsParams, 'SettingsTipsAndTricks'>(
  'SettingsTipsAndTricks',
  NotBuiltYet,
  'settings:tipsAndTricks',
);
