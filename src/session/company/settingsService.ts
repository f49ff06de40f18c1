import * as service from '@/http/service';
import { createSettingsCalls } from './createSettingsCalls';

const calls = createSettingsCalls(service);

/** How the open company has set itself up. */
export const settingsService = {
  ...calls,
  getPermissionSettingTeamIds: calls.getTeamIdsForPermissionSetting,
  getClockingSettingForDTSL: calls.getClockingSettings,
  getPrivacySettingsForDTSL: calls.getPrivacySettings,
};
