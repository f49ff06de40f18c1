import { httpClient } from '@/http/httpClients';
import { currentGroupId } from '@/http/tokenStore';
import { createSettingsCalls } from './createSettingsCalls';

const calls = createSettingsCalls(httpClient, currentGroupId);

/** How the open company has set itself up. */
export const settingsService = {
  ...calls,
  getPermissionSettingTeamIds: calls.getTeamIdsForPermissionSetting,
  getClockingSettingForDTSL: calls.getClockingSettings,
  getPrivacySettingsForDTSL: calls.getPrivacySettings,
};
