import { type PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import { usePermissions } from './usePermissions';

/**
 * Whether the signed-in member has a right over the shifts of a team. Without a team every such right
 * counts, unless `strict`: then only one for all teams.
 */
export function useShiftRight() {
  const { getHasPermission } = usePermissions();
  return (code: PermissionCode, teamId: string | undefined, strict = false): boolean => {
    const withoutTeam = strict ? [] : undefined;
    return getHasPermission(
      code,
      ResourceTypeCode.EVENT,
      undefined,
      teamId ? [teamId] : withoutTeam,
    );
  };
}
