import type { DateTime } from 'luxon';
import { toDateTime } from '@/model/time/instants';
import { type ApprovalState, ApprovalStatus } from './ApprovalStatus';
import { EventAnswer } from './EventAnswer';

export enum EventRequestType {
  Replacement = 1,
  Swap,
  OpenShift,
  Unknown,
}

export enum EventRequestAutomaticAssignationType {
  AFTER_PUBLISH = 1,
  BEFORE_EVENT,
}

/** When a shift is given away without anybody choosing. */
export type EventRequestAutomaticAssignation = { at?: number; processedAt?: number };

/** The interested members on whom a manager has to decide. */
export type EventRequestProperties = { needsApprovalMemberIds?: string[] };

/** Asks members to take a shift. */
export class EventRequest {
  static nested = { answers: EventAnswer };

  type!: EventRequestType;
  /** Who wants to be replaced or to swap. */
  memberId?: string;
  reason?: string;
  answers?: EventAnswer[];
  /** Absent when no manager has to agree. */
  approvalState?: ApprovalState;
  properties?: EventRequestProperties;
  /** When the next members will be invited. */
  inviteMoreAt?: number;
  /** How many members an open shift wants. */
  openShiftCount?: number;
  /** The shifts offered in exchange. */
  swapEventIds?: string[];
  excludedMemberIds?: string[];
  /** Invited beyond the rule. */
  extraMemberIds?: string[];
  /** Invited first. */
  prefMemberIds?: string[];
  automaticAssignations?: EventRequestAutomaticAssignation[];
  /** Where custom phased invitations stand. */
  phaseIndex?: number;

  get interestedAnswers(): EventAnswer[] {
    return (this.answers ?? []).filter((answer) => answer.isInterested);
  }

  get interestedAnswersCount(): number {
    return (this.properties?.needsApprovalMemberIds ?? this.interestedAnswers).length;
  }

  get inviteMoreAtDateTime(): DateTime | undefined {
    return toDateTime(this.inviteMoreAt);
  }

  get isApproved(): boolean {
    return !this.approvalState || this.approvalState.status === ApprovalStatus.APPROVED;
  }

  get isRefused(): boolean {
    return this.approvalState?.status === ApprovalStatus.REFUSED;
  }

  get isReplacement(): boolean {
    return this.type === EventRequestType.Replacement;
  }

  get isSwap(): boolean {
    return this.type === EventRequestType.Swap;
  }

  get isOpenShift(): boolean {
    return this.type === EventRequestType.OpenShift;
  }

  getAnswerForMemberId(memberId: string): EventAnswer | undefined {
    return this.answers?.find((answer) => answer.memberId === memberId);
  }
}
