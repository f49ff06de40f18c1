/*
 * Binds the settings endpoints to a sender that is passed in, so the same calls serve different
 * senders. Most are plain operations; the two that need more, a query put together from arguments
 * or a reading of the answer, are written out with send.
 */
import type { Sender } from '@/http/Sender';
import type { InGroup } from '@/model/organisation/useGroupApi';
import { settingsEndpoints } from './endpoints';
import type { PermissionSetting } from './settings';

/** The calls for a company's settings, whoever sends them. */
export const createSettingsCalls = ({
  operation,
  send,
}: Pick<Sender<InGroup>, 'operation' | 'send'>) => ({
  getStructure: operation(settingsEndpoints.getStructure),
  getInvitationSettings: operation(settingsEndpoints.getInvitation),
  getPermissionsSettings: operation(settingsEndpoints.getPermissions),
  getTeamIdsForPermissionSetting: (setting: PermissionSetting, onlyMemberTeams: boolean) =>
    send(settingsEndpoints.getPermissionTeamIds, { query: { setting, onlyMemberTeams } }),
  /** The flag comes bare, wrapped or not at all. */
  async getPermissionCreateLeaveRequest(): Promise<boolean> {
    // typeof null is 'object' too, hence the ?. on the next line: null gives undefined and then
    // false. A wrapped { value: true } gives true, as a bare true does.
    const answer = await send(settingsEndpoints.getCreateLeaveRequest, {});
    return !!(typeof answer === 'object' ? answer?.value : answer);
  },
  getClockingSettings: operation(settingsEndpoints.getClocking),
  getPrivacySettings: operation(settingsEndpoints.getPrivacy),
  getChatPrivacySettings: operation(settingsEndpoints.getChatPrivacy),
  getPremiumsSettings: operation(settingsEndpoints.getPremiums),
  getRecruitmentSettings: operation(settingsEndpoints.getRecruitment),
  getScheduleSettings: operation(settingsEndpoints.getSchedule),
  getSecuritySettings: operation(settingsEndpoints.getSecurity),
});
