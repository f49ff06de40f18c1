import { PermissionCode } from '@/model/account/PermissionRole';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useEventQualifications } from './useEventQualifications';
import { useMemberQualifications } from './useMemberQualifications';

/** What a shift requires, and what its member holds of it. */
export function useRequirements(
  { _id, member, memberId }: ScheduleEventWithRelations,
  hasPermissionToEdit: boolean,
) {
  const { qualifications, failure, isLoadingQualifications } = useEventQualifications(_id);
  const { memberQualifications, isLoading } = useMemberQualifications(
    memberId,
    hasPermissionToEdit ? PermissionCode.EDIT : PermissionCode.VIEW,
    member?.teamIds ?? [],
  );
  return {
    qualifications,
    failure,
    memberQualifications,
    isLoading: isLoadingQualifications || isLoading,
  };
}
