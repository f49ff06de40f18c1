import { Qualification } from '../Qualification';

/** A qualification that a member holds for a time. */
export class MemberQualification {
  _id!: string;
  qualificationId!: string;
  /** The service writes 0 where a date is open. */
  fromDate?: number;
  toDate?: number;

  get isExpired(): boolean {
    return !!this.toDate && this.toDate < Date.now();
  }
}

export class GetMemberQualificationsResponse {
  static nested = { memberQualifications: MemberQualification, qualifications: Qualification };

  memberQualifications: MemberQualification[] = [];
  /** Those that the member holds. */
  qualifications: Qualification[] = [];
}

export enum MemberQualificationStatus {
  ACTIVE = 'ACTIVE',
  EXPIRED = 'EXPIRED',
  UPCOMING = 'UPCOMING',
}

/** What lists of many members tell of it. */
export class MemberQualificationDto extends MemberQualification {
  status?: MemberQualificationStatus;
}

export class GetMembersQualificationsResponse {
  static nested = { membersQualifications: MemberQualificationDto };

  membersQualifications: MemberQualificationDto[] = [];
  total!: number;
}
