import type { Qualification } from '@/model/organisation/Qualification';
import type { MemberQualification } from '@/model/organisation/qualifications/MemberQualification';

export enum QualificationExpireStatus {
  /** Held, and it counts. */
  NONE = 'NONE',
  MISSING = 'MISSING',
  EXPIRED = 'EXPIRED',
}

export const getMemberQualification = (
  memberQualifications: readonly MemberQualification[],
  { _id }: Qualification,
) => memberQualifications.find(({ qualificationId }) => qualificationId === _id);

/** How a member stands to what a shift requires. */
export function getMemberQualificationStatus(
  qualification: Qualification,
  memberQualifications: readonly MemberQualification[],
): QualificationExpireStatus {
  const held = getMemberQualification(memberQualifications, qualification);
  if (!held) return QualificationExpireStatus.MISSING;
  return held.isExpired ? QualificationExpireStatus.EXPIRED : QualificationExpireStatus.NONE;
}
