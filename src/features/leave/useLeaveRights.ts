import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import type { SimplifiedMember } from '@/model/organisation/Member';
import type { LeaveRequestWithRelations } from '@/model/scheduling/leave/LeaveRequestWithRelations';
import {
  LeaveRequestBankUnit,
  type LeaveRequestType,
} from '@/model/scheduling/leave/LeaveRequestType';
import { useMemberRight } from '@/session/company/useMemberRight';
import { usePermissions } from '@/session/company/usePermissions';

const { APPROVE, DELETE, EDIT, VIEW, VIEW_FINANCE } = PermissionCode;
const { LEAVE_HOURS, LEAVE_REQUEST } = ResourceTypeCode;

/** Whether somebody may see how much leave a member has; money is more confidential than time. */
export function useCanViewBank() {
  const { getHasPermission, getIsCurrentUserOrHasPermission } = usePermissions();
  return (member: SimplifiedMember | undefined, type: LeaveRequestType | undefined): boolean =>
    !!member &&
    getHasPermission(VIEW, LEAVE_HOURS, member.teamIds) &&
    (type?.bankUnit !== LeaveRequestBankUnit.DOLLARS ||
      getIsCurrentUserOrHasPermission(
        member._id,
        VIEW_FINANCE,
        LEAVE_REQUEST,
        undefined,
        member.teamIds ?? [],
      ));
}

/** What somebody may do with a request: one that is decided stays as it is. */
export function useLeaveRights({ isPending, member, type }: LeaveRequestWithRelations) {
  const { getHasPermission } = usePermissions();
  const mayForMember = useMemberRight(member);
  const canViewBank = useCanViewBank();
  const canEdit = getHasPermission(EDIT, LEAVE_REQUEST);
  const mayDecide = mayForMember(APPROVE, LEAVE_REQUEST);
  return {
    canViewBank: canViewBank(member, type),
    /** As a manager of the member, whatever has become of the request. */
    mayDecide,
    canDecide: isPending && mayDecide,
    canEdit: isPending && canEdit,
    canDelete: isPending && getHasPermission(DELETE, LEAVE_REQUEST),
    canSeeNote: canEdit,
  };
}
