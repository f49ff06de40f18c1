/** What a member is told before changing an availability. */
export class WarningBanner {
  /** After it, changes are refused. */
  changeDeadlineAt?: number;
  deadlineNote?: string;
  /** A manager must approve changes. */
  availabilityApproval?: boolean;
}
