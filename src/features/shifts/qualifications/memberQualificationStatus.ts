import type { Qualification } from '@/model/organisation/Qualification';
import type { MemberQualification } from '@/model/organisation/qualifications/MemberQualification';

export enum QualificationExpireStatus {
  /** Held, and it counts. */
  NONE = 'NONE',
  MISSING = 'MISSING',
  EXPIRED = 'EXPIRED',
}

const endOf = ({ toDate }: MemberQualification) => toDate || Number.MAX_SAFE_INTEGER;

/** The record that holds longest of those that have begun by then: renewing one leaves the former there. */
export const getMemberQualification = (
  memberQualifications: readonly MemberQualification[],
  { _id }: Qualification,
  at: number,
): MemberQualification | undefined =>
  memberQualifications
    .filter(({ qualificationId, fromDate }) => qualificationId === _id && (fromDate ?? 0) <= at)
    .sort((a, b) => endOf(b) - endOf(a))[0];

/** How a member stands to what a shift requires as it starts. */
export function getMemberQualificationStatus(
  qualification: Qualification,
  memberQualifications: readonly MemberQualification[],
  startsAt: number,
): QualificationExpireStatus {
  const held = getMemberQualification(memberQualifications, qualification, startsAt);
  if (!held) return QualificationExpireStatus.MISSING;
  return endOf(held) > startsAt
    ? QualificationExpireStatus.NONE
    : QualificationExpireStatus.EXPIRED;
}
