import { ApprovalStatus } from '../event/ApprovalStatus';

/** What a manager decided on an availability. */
export type AvailabilityApproval = {
  status: ApprovalStatus;
  /** Why it was refused. */
  reason?: string;
  updatedAt?: number;
};

/** An availability that may need a manager's approval; without one there is nothing to decide. */
export abstract class ApprovableAvailability {
  approval?: AvailabilityApproval;

  get isApproved(): boolean {
    return this.approval?.status === ApprovalStatus.APPROVED;
  }

  get isPending(): boolean {
    return this.approval?.status === ApprovalStatus.NEEDS_APPROVAL;
  }
}
