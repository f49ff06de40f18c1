import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import { usePermissions } from '@/session/company/usePermissions';

/**
 * Whether the signed-in member may edit a shift. For a shift without team every right to edit shifts
 * counts, unless `strict`: then only one for all teams.
 */
export function useEditRight() {
  const { getHasPermission } = usePermissions();
  return ({ teamId }: { teamId?: string }, strict = false): boolean => {
    const withoutTeam = strict ? [] : undefined;
    return getHasPermission(
      PermissionCode.EDIT,
      ResourceTypeCode.EVENT,
      undefined,
      teamId ? [teamId] : withoutTeam,
    );
  };
}
