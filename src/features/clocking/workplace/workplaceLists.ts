import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useSkills } from '@/model/organisation/lists/useSkills';
import { memberService } from '@/model/organisation/members/memberService';
import type { PermissionSetting } from '@/session/company/settings';
import { settingsService } from '@/session/company/settingsService';

/** The signed-in member's positions. */
export function useMemberSkills() {
  const { skillIds = [] } = useCurrentMember() ?? {};
  return useSkills(skillIds, { enabled: skillIds.length > 0 }).data;
}

/** The teams in which the member has a position, and the company gives employees a right. */
export function useAllowedTeams(skillId: string | undefined, setting: PermissionSetting) {
  return useRead({
    queryKey: ['allowed-teams', setting, skillId],
    queryFn: async () => {
      const ids = await settingsService.getPermissionSettingTeamIds(setting, true);
      const teams = await memberService.getTeamsBySkillId(skillId ?? '');
      return teams.filter(({ _id }) => ids.includes(_id));
    },
    enabled: !!skillId,
    ...seldomChanges,
  }).data;
}

/** All of the member's, whatever the team. */
export const memberLocationsQuery = {
  queryKey: ['member-locations'],
  queryFn: memberService.getLocations,
  ...seldomChanges,
};

/** The member's locations, asked for once there is a team. */
export const useMemberLocations = (teamId: string | undefined) =>
  useRead({ ...memberLocationsQuery, enabled: !!teamId }).data;
