import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { PermissionSetting } from './settings';
import { settingsService } from './settingsService';

/** The teams in which the company gives its employees a right; absent until the service has answered. */
export function usePermissionSettingTeamIds(
  setting: PermissionSetting,
  onlyMemberTeams: boolean,
  { enabled = true } = {},
): string[] | undefined {
  const member = useCurrentMember();
  const { data } = useRead({
    queryKey: ['permission', setting, onlyMemberTeams && member?.teamIds],
    queryFn: () => settingsService.getPermissionSettingTeamIds(setting, onlyMemberTeams),
    enabled,
    ...seldomChanges,
  });
  return data;
}
