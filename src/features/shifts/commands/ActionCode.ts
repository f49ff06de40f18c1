import type { EventActionCode } from '@/model/scheduling/event/EventActionCode';

/** What the app lets people do with a shift beyond the actions that the service offers. */
export enum ScheduleEventCustomActionCode {
  /** Confirms what was punched, or that nobody came. */
  CLOCKING_VALIDATION = 'CLOCKING_VALIDATION',
  RESEND_INVITATION = 'RESEND_INVITATION',
  CANCEL_INVITATION = 'CANCEL_INVITATION',
  /** Takes one member's offer to swap. */
  ACCEPT_SWAP = 'ACCEPT_SWAP',
  /** Gives the shift to somebody from the job portal. */
  ASSIGN_CANDIDATE = 'ASSIGN_CANDIDATE',
  /** Offers some of one's own shifts. */
  ANSWER_SWAP_YES = 'ANSWER_SWAP_YES',
  ANSWER_SWAP_NO = 'ANSWER_SWAP_NO',
  /** The requester picks one of the offered shifts. */
  ANSWER_SWAP_FINAL_CHOICE = 'ANSWER_SWAP_FINAL_CHOICE',
  GO_BACK = 'GO_BACK',
  /** A manager approves what the requester has picked. */
  APPROVE_SWAP_AS_MANAGER = 'APPROVE_SWAP_AS_MANAGER',
}

export type ActionCode = EventActionCode | ScheduleEventCustomActionCode;
