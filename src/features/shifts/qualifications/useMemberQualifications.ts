import { useFailure } from '@/http/useFailure';
import { useRead } from '@/http/useRead';
import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import type { Qualification } from '@/model/organisation/Qualification';
import { MemberQualification } from '@/model/organisation/qualifications/MemberQualification';
import { useMemberQualificationsApi } from '@/model/organisation/qualifications/MemberQualificationsApi';
import { usePermissions } from '@/session/company/usePermissions';
import { useShowError } from '@/http/useShowError';

export class MemberQualificationsWithRelations extends MemberQualification {
  qualification?: Qualification;
}

/**
 * What a member holds, for the member and for those with the right to know. Without an answer nobody
 * knows whether something is missing, so there is no list either.
 */
export function useMemberQualifications(
  memberId: string | null | undefined,
  permissionCode = PermissionCode.VIEW,
  teamIds?: readonly string[],
) {
  const { getMemberQualifications } = useMemberQualificationsApi();
  const { getIsCurrentUserOrHasPermission } = usePermissions();
  const showError = useShowError();
  const mayKnow = getIsCurrentUserOrHasPermission(
    memberId ?? undefined,
    permissionCode,
    ResourceTypeCode.MEMBER_QUALIFICATION,
    undefined,
    teamIds,
  );
  const read = useRead({
    ...getMemberQualifications.query(memberId ?? ''),
    enabled: !!memberId && mayKnow,
    retry: false,
  });
  const { data, isLoading } = read;
  useFailure(read, (failure) => {
    if (!data) showError(failure);
  });
  return {
    /** Absent for those who may not know. */
    read: mayKnow ? read : undefined,
    isLoading,
    memberQualifications: data?.memberQualifications,
    memberQualificationsWithRelations: data?.memberQualifications.map((held) =>
      Object.assign(new MemberQualificationsWithRelations(), held, {
        qualification: data.qualifications.find(({ _id }) => _id === held.qualificationId),
      }),
    ),
  };
}
