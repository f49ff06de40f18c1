/*
 * Combines the permission to edit a member, whether that member is the current user, and the
 * banner's deadline into three flags. Without a member all three are false.
 */
import { PermissionCode } from '@/model/account/PermissionRole';
import type { WarningBanner } from '@/model/scheduling/availability/WarningBanner';
import { useMemberRight } from '@/session/company/useMemberRight';
import { usePermissions } from '@/session/company/usePermissions';
import { useNow } from '@/ui/useNow';

/** Until the deadline members change what is their own; whoever may edit them always can. */
export function useAvailabilityRights(
  member: { _id: string; teamIds?: string[] } | undefined,
  banner: WarningBanner | undefined,
) {
  const { getIsCurrentUser } = usePermissions();
  const may = useMemberRight(member);
  const now = useNow();
  const deadline = banner?.changeDeadlineAt;
  // Without a deadline nothing is ever over, and at the very millisecond of the deadline a change
  // is still allowed.
  const isOver = !!deadline && deadline < now.toMillis();
  const isOwn = !!member && getIsCurrentUser(member._id);
  const canEditMember = !!member && may(PermissionCode.EDIT);
  return {
    isOwn,
    canEditMember,
    canChangeAvailabilities: canEditMember || (isOwn && !isOver),
  };
}
