import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useSkills } from '@/model/organisation/lists/useSkills';
import { memberService } from '@/model/organisation/members/memberService';
import type { PermissionSetting } from '@/session/company/settings';
import { settingsService } from '@/session/company/settingsService';

/** As what, with whom and where somebody works. */
export type Workplace = {
  skillId?: string;
  teamId?: string;
  locationId?: string;
  subLocationId?: string;
};

/** The signed-in member's positions; all of the company's for who has none, such as its owner. */
export function useMemberSkills() {
  const { skillIds = [] } = useCurrentMember() ?? {};
  return useSkills(skillIds).data;
}

/**
 * The teams in which the member has a position. With a setting, only those where the company gives
 * employees that right.
 */
export function useAllowedTeams(skillId: string | undefined, setting?: PermissionSetting) {
  return useRead({
    queryKey: ['allowed-teams', setting, skillId],
    queryFn: async () => {
      const ids = setting && (await settingsService.getPermissionSettingTeamIds(setting, true));
      const teams = await memberService.getTeamsBySkillId(skillId ?? '');
      return ids ? teams.filter(({ _id }) => ids.includes(_id)) : teams;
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

const onlyOne = (ids: readonly string[] = []) => (ids.length === 1 ? ids[0] : undefined);

/** Where a form starts: with what the member has no choice about. */
export function useUsualWorkplace(): Workplace {
  const { skillIds, teamIds, locationIds } = useCurrentMember() ?? {};
  return {
    skillId: onlyOne(skillIds),
    teamId: onlyOne(teamIds),
    locationId: onlyOne(locationIds),
    subLocationId: undefined,
  };
}
