import { seldomChanges } from '@/http/queryClient';
import { type Read, useRead } from '@/http/useRead';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { PermissionSetting } from './settings';
import { settingsService } from './settingsService';

/** The teams in which the company gives its employees a right. */
export function usePermissionSettingTeamIds(
  setting: PermissionSetting,
  onlyMemberTeams: boolean,
  { enabled = true } = {},
): Read<string[]> {
  const member = useCurrentMember();
  return useRead({
    queryKey: ['permission', setting, onlyMemberTeams && member?.teamIds],
    queryFn: () => settingsService.getPermissionSettingTeamIds(setting, onlyMemberTeams),
    enabled,
    ...seldomChanges,
  });
}
