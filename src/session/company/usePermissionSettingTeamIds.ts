import { seldomChanges } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { type Read, useRead } from '@/http/useRead';
import { useCurrentMember } from '@/model/account/SessionContext';
import { settingsEndpoints } from './endpoints';
import type { PermissionSetting } from './settings';
import { settingsService } from './settingsService';

/** The teams in which the company gives its employees a right; nothing is asked without one. */
export function usePermissionSettingTeamIds(
  setting: PermissionSetting | undefined,
  onlyMemberTeams: boolean,
  { enabled = true } = {},
): Read<string[]> {
  const member = useCurrentMember();
  return useRead({
    queryKey: keyOf(
      settingsEndpoints.getPermissionTeamIds,
      setting,
      onlyMemberTeams && member?.teamIds,
    ),
    queryFn: async () =>
      setting ? settingsService.getPermissionSettingTeamIds(setting, onlyMemberTeams) : [],
    enabled: enabled && !!setting,
    ...seldomChanges,
  });
}
