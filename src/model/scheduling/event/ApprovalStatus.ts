export enum ApprovalStatus {
  NEEDS_APPROVAL = 'needs_approval',
  APPROVED = 'approved',
  REFUSED = 'refused',
}

export type ApprovalState = {
  status: ApprovalStatus;
  /** The manager's words to a refusal. */
  refusalReason?: string;
};
