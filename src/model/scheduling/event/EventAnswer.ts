import type { DateTime } from 'luxon';
import type { LocalizedNames } from '@/model/organisation/getLocalizedName';
import { readInstant, toDateTime } from '@/model/time/instants';

export enum EventAnswerStatus {
  /** Interested; a manager or the requester decides. */
  Needs_approval = 'needs_approval',
  Waiting = 'waiting',
  Refused = 'refused',
  /** Chosen for the shift. */
  Accepted = 'accepted',
  Maybe = 'maybe',
  /** The offered shift was picked for the exchange. */
  Selected = 'selected',
}

/** What is sent to answer an invitation. */
export enum EventAnswerResponse {
  No,
  Yes,
  Maybe,
}

/** What is sent to answer the offers of a swap. */
export enum EventAnswerResponseStatus {
  NO,
  YES,
  MAYBE,
}

/** In what an invited member may fall outside the shift. */
export enum EventFallbackType {
  SKILLS = 'Skill',
  TEAMS = 'Team',
  LOCATIONS = 'Location',
}

/** A member's answer to the request of a shift. */
export class EventAnswer {
  _id!: string;
  memberId!: string;
  status!: EventAnswerStatus;
  /** When the member was invited. */
  createdAt!: number;
  updatedAt?: number;
  inAppSeenAt?: number;
  emailSeenAt?: number;
  smsSeenAt?: number;
  resentAt?: number;
  /** The member's own shift, offered in a swap. */
  eventId?: string;
  note?: string;
  /** The phase of the invitations that the answer belongs to. */
  workflowData?: { groupingNames?: LocalizedNames };

  get createdAtDateTime(): DateTime {
    return readInstant(this.createdAt);
  }

  get inAppSeenAtDateTime(): DateTime | undefined {
    return toDateTime(this.inAppSeenAt);
  }

  get emailSeenAtDateTime(): DateTime | undefined {
    return toDateTime(this.emailSeenAt);
  }

  get smsSeenAtDateTime(): DateTime | undefined {
    return toDateTime(this.smsSeenAt);
  }

  get resentAtDateTime(): DateTime | undefined {
    return toDateTime(this.resentAt);
  }

  get isAccepted(): boolean {
    return this.status === EventAnswerStatus.Accepted;
  }

  get isRefused(): boolean {
    return this.status === EventAnswerStatus.Refused;
  }

  get needsApproval(): boolean {
    return this.status === EventAnswerStatus.Needs_approval;
  }

  get isInterested(): boolean {
    return this.isAccepted || this.needsApproval;
  }

  get isSelected(): boolean {
    return this.status === EventAnswerStatus.Selected;
  }

  get isSeen(): boolean {
    return !!(this.inAppSeenAt || this.emailSeenAt || this.smsSeenAt);
  }
}
