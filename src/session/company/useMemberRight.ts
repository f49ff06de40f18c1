import { type PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import type { SimplifiedMember } from '@/model/organisation/Member';
import { usePermissions } from './usePermissions';

/** What the signed-in member may do with another one. Without a team only a right over all teams counts. */
export function useMemberRight(member: Partial<Pick<SimplifiedMember, 'teamIds'>> | undefined) {
  const { getHasPermission } = usePermissions();
  return (
    code: PermissionCode,
    type: ResourceTypeCode | readonly ResourceTypeCode[] = ResourceTypeCode.MEMBER,
  ): boolean => getHasPermission(code, type, undefined, member?.teamIds ?? []);
}
