import type { DateTime } from 'luxon';
import { toDateTime } from '@/model/time/instants';
import { type ApprovalState, ApprovalStatus } from './ApprovalStatus';
import { EventAnswer } from './EventAnswer';
import type { EventRequestType } from './EventRequest';

/** The request that first filled a shift, kept after it closed. */
export class EventInitialRequestInfo {
  static nested = { answers: EventAnswer };

  type!: EventRequestType;
  /** Who held the shift at that time. */
  memberId?: string;
  answers?: EventAnswer[];
  /** When the shift was taken. */
  acceptedAt?: number;
  approvalState?: ApprovalState;

  get acceptedAtDateTime(): DateTime | undefined {
    return toDateTime(this.acceptedAt);
  }

  /** Unlike a current request, one without a decision does not count as approved. */
  get isApproved(): boolean {
    return this.approvalState?.status === ApprovalStatus.APPROVED;
  }

  get isRefused(): boolean {
    return this.approvalState?.status === ApprovalStatus.REFUSED;
  }
}
