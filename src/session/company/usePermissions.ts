import { useSessionContext } from '@/model/account/SessionContext';
import type { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import { userPermissionService } from './userPermissionService';

type Asked = [
  codes: PermissionCode | readonly PermissionCode[],
  types: ResourceTypeCode | readonly ResourceTypeCode[],
  /** What the right is about, beside the company. */
  scopeIds?: readonly string[],
  /** Only a role in one of these teams gives the right. */
  teamIds?: readonly string[],
];

/** What the signed-in member may do in the open company. */
export function usePermissions() {
  const { currentGroup, currentMember, permissions } = useSessionContext();

  function getHasPermission(...[codes, types, scopeIds = [], teamIds]: Asked): boolean {
    if (!currentGroup || !currentMember) return false;
    const askedIds = [currentGroup._id, ...scopeIds];
    return userPermissionService.checkHasPermissions(
      permissions ?? [],
      codes,
      types,
      askedIds,
      teamIds,
    );
  }
  const getIsCurrentUser = (memberId: string | undefined): boolean =>
    !!currentMember && currentMember._id === memberId;

  return {
    hasLoadedPermissions: !!permissions,
    permissions,
    getHasPermission,
    getIsCurrentUser,
    getIsCurrentUserOrHasPermission: (memberId: string | undefined, ...asked: Asked): boolean =>
      !!currentGroup && (getIsCurrentUser(memberId) || getHasPermission(...asked)),
  };
}
