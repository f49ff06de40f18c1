import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import { useIsPlanner } from '@/model/account/SessionContext';
import { useMemberRight } from '@/session/company/useMemberRight';
import { usePermissions } from '@/session/company/usePermissions';
import { useMemberContext } from '../MemberContext';

const { EDIT, EDIT_HR, VIEW, VIEW_FINANCE, VIEW_HR } = PermissionCode;
const { GROUP, MEMBER_INFO } = ResourceTypeCode;

/** What the viewer may see and change of the member whom the page is about. */
export function useProfileRights() {
  const { member } = useMemberContext();
  const { getHasPermission, getIsCurrentUser } = usePermissions();
  const may = useMemberRight(member);
  const isOwn = getIsCurrentUser(member._id);
  const canEditHr = may(EDIT_HR);
  return {
    isOwn,
    leads: useIsPlanner(),
    canViewHr: may(VIEW_HR),
    canEditHr,
    canEditContact: isOwn || canEditHr,
    canInvite: isOwn || may(EDIT),
    canSeeSecurity: isOwn || getHasPermission(EDIT, GROUP),
    canSeeWage: isOwn || may(VIEW_FINANCE),
    canViewInfo: isOwn || may(VIEW, MEMBER_INFO),
    canEditInfo: may(EDIT, MEMBER_INFO),
  };
}
