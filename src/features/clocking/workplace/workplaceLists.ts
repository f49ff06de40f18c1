import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useSkills } from '@/model/organisation/lists/useSkills';
import { memberService } from '@/model/organisation/members/memberService';
import type { PermissionSetting } from '@/session/company/settings';
import { usePermissionSettingTeamIds } from '@/session/company/usePermissionSettingTeamIds';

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
  const read = useSkills();
  const skills = skillIds.length
    ? read.data?.filter(({ _id }) => skillIds.includes(_id))
    : read.data;
  return { skills, read };
}

/**
 * The teams in which the member has a position. With a setting, only those where the company gives
 * employees that right.
 */
export function useAllowedTeams(skillId: string | undefined, setting?: PermissionSetting) {
  const allowed = usePermissionSettingTeamIds(setting, true);
  const ofSkill = useRead({
    ...memberService.getTeamsBySkillId.query(skillId ?? ''),
    enabled: !!skillId,
    ...seldomChanges,
  });
  if (!setting) return { teams: ofSkill.data, read: ofSkill };
  return {
    teams: allowed.data && ofSkill.data?.filter(({ _id }) => allowed.data?.includes(_id)),
    read: allowed.data ? ofSkill : allowed,
  };
}

/** All of the member's, whatever the team. */
export const memberLocationsQuery = {
  ...memberService.getLocations.query(),
  ...seldomChanges,
};

/** The member's locations, asked for once there is a team. */
export const useMemberLocations = (teamId: string | undefined) =>
  useRead({ ...memberLocationsQuery, enabled: !!teamId });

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
