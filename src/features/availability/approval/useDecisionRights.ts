import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import { isDayAvailability } from '@/model/scheduling/availability/AvailabilityType';
import { useMemberRight } from '@/session/company/useMemberRight';
import { usePermissions } from '@/session/company/usePermissions';
import type { AnyAvailability } from '../useAvailability';

const { DATE_AVAILABILITY, DAY_AVAILABILITY } = ResourceTypeCode;

/** What somebody may do with a change of availability. */
export function useDecisionRights(availability: AnyAvailability) {
  const { getIsCurrentUser } = usePermissions();
  const { approval, isPending, member, memberId } = availability;
  const may = useMemberRight(member);
  const isOwn = getIsCurrentUser(memberId);
  const mayDecide =
    may(PermissionCode.APPROVE, [DAY_AVAILABILITY, DATE_AVAILABILITY]) ||
    // Where nobody approves anything, people answer for themselves.
    (isOwn && !approval);
  return {
    mayDecide,
    canDecide: mayDecide && isPending,
    canEdit: isDayAvailability(availability) && isPending && (mayDecide || isOwn),
    canDelete: mayDecide || (isOwn && isPending),
  };
}
