import type { Client, SendOptions } from '@/http/Client';
import type { Endpoint } from '@/http/endpoint';
import { settingsEndpoints } from './endpoints';
import type { LocationParameters, PermissionSetting } from './settings';

type GroupPath = { groupId: string };

/** The calls for a company's settings, through whichever client. */
export function createSettingsCalls(
  client: Client,
  readGroupId: () => Promise<string | undefined>,
  options?: SendOptions,
) {
  const readPath = async (): Promise<GroupPath> => ({ groupId: (await readGroupId()) ?? '' });

  const get =
    <Answer>(endpoint: Endpoint<GroupPath, LocationParameters, undefined, Answer>) =>
    async (query: LocationParameters = {}) =>
      client.send(endpoint, { params: await readPath(), query }, options);

  return {
    getStructure: async () =>
      client.send(settingsEndpoints.getStructure, { params: await readPath() }, options),
    getInvitationSettings: get(settingsEndpoints.getInvitation),
    getPermissionsSettings: get(settingsEndpoints.getPermissions),
    getTeamIdsForPermissionSetting: async (setting: PermissionSetting, onlyMemberTeams: boolean) =>
      client.send(
        settingsEndpoints.getPermissionTeamIds,
        { params: await readPath(), query: { setting, onlyMemberTeams } },
        options,
      ),
    /** The flag comes bare, wrapped or not at all. */
    getPermissionCreateLeaveRequest: async (): Promise<boolean> => {
      const call = { params: await readPath() };
      const answer = await client.send(settingsEndpoints.getCreateLeaveRequest, call, options);
      return !!(typeof answer === 'object' ? answer?.value : answer);
    },
    getClockingSettings: get(settingsEndpoints.getClocking),
    getPrivacySettings: get(settingsEndpoints.getPrivacy),
    getChatPrivacySettings: get(settingsEndpoints.getChatPrivacy),
    getPremiumsSettings: get(settingsEndpoints.getPremiums),
    getRecruitmentSettings: get(settingsEndpoints.getRecruitment),
    getScheduleSettings: get(settingsEndpoints.getSchedule),
    getSecuritySettings: get(settingsEndpoints.getSecurity),
  };
}
