/*
 * Holds a shift as the service sends it and answers questions about it through getters, without
 * changing it. Instants stay epoch numbers and become dates on reading, start and end in the
 * shift's zone, the others in the device's. Who has the shift follows from `memberId`; whether it
 * is published follows from the draft flag, the request and the market request. Questions about
 * answers and approval are largely passed on to the nested request.
 */
import type { DateTime, Duration } from 'luxon';
import { keep } from '@/model/keep';
import {
  lengthBetweenTimes,
  minutesToDuration,
  readInstant,
  toDateTime,
} from '@/model/time/instants';
import { readRecurrenceRule } from '@/model/time/recurrence/readRecurrenceRule';
import type { RRuleExtended } from '@/model/time/recurrence/RRuleExtended';
import { EventClocking } from '../clocking/EventClocking';
import { EventPremium } from '../clocking/EventPremium';
import { type ApprovalState, ApprovalStatus } from './ApprovalStatus';
import { sumBreaks } from './Break';
import type { EventActionCode } from './EventActionCode';
import type { EventAnswer } from './EventAnswer';
import { EventInitialRequestInfo } from './EventInitialRequestInfo';
import { EventMarketRequest, MarketRequestStatus } from './EventMarketRequest';
import { EventRequest } from './EventRequest';
import { EventSettings } from './EventSettings';
import { EventType } from './EventType';
import type { EventUiProperties } from './EventUiProperties';
import { getAnchorDate } from './getAnchorDate';

/** A button that the service offers for a shift. */
export type EventAction = {
  code: EventActionCode;
  /** In the language that was asked for. */
  actionText: string;
  displaySequence?: number;
};

/** A shift. Its times of day are those of its own zone. */
export class ScheduleEvent {
  /**
   * Tells `deserialize` which class each nested field becomes. Left as a plain object, `request`
   * would lack its getters, and `hasSwapRequest` for one would quietly be false.
   */
  static nested = {
    clocking: EventClocking,
    initialRequestInfo: EventInitialRequestInfo,
    marketRequest: EventMarketRequest,
    premiums: EventPremium,
    request: EventRequest,
    settings: EventSettings,
  };

  _id!: string;
  type!: EventType;
  /** Names a series of shifts to people. */
  code?: string;
  /**
   * In epoch milliseconds, since it is compared directly with `Date.now()`.
   */
  startsAt!: number;
  endsAt!: number;
  /**
   * A zone name such as "America/Toronto"; without it, start and end are read in the device's
   * zone.
   */
  timeZone?: string;
  /** The end is open: people see "?" for it. */
  hideEndsAt?: boolean;
  rrule?: string;
  /** Nobody has the shift while it is absent. */
  memberId?: string | null;
  teamId!: string;
  skillId!: string;
  locationId?: string;
  subLocationId?: string;
  divisionId?: string;
  isDraft!: boolean;
  isCancelled!: boolean;
  cancelledReason?: string;
  isStandby!: boolean;
  /** How long a standby shift waits to be confirmed. */
  standbyExpireInM?: number;
  standbyExpiresAt?: number;
  approvalState?: ApprovalState;
  /** When the shift was approved or refused, and by whom. */
  approvalUpdatedAt?: number;
  approvalUpdatedByMemberId?: string;
  /** The same for its request. */
  requestApprovalAt?: number;
  requestApprovalMemberId?: string;
  /** When the assigned member saw it. */
  seenAt?: number;
  /** Made by clocking in without a planned shift. */
  fromPunch?: boolean;
  /** Entered in a timesheet. */
  fromTimeEntry?: boolean;
  note?: string;
  noteMemberId?: string;
  /** For those who may edit the shift. */
  internalNote?: string;
  internalNoteMemberId?: string;
  employeeNote?: string;
  employeeNoteAt?: number;
  createdAt!: number;
  createdByMemberId!: string;
  updatedAt?: number;
  updatedByMemberId?: string;
  premiums?: EventPremium[];
  clocking?: EventClocking;
  initialRequestInfo?: EventInitialRequestInfo;
  qualifications?: { _id: string }[];
  marketRequest?: EventMarketRequest;
  request?: EventRequest;
  settings?: EventSettings;
  tasks?: unknown[];
  uiProperties?: EventUiProperties;
  inlineActions?: EventAction[];
  /** Asked for by itself: what is absent here the shift does not have. Lists may leave it out. */
  isComplete?: boolean;

  get startsAtDateTime(): DateTime {
    // The date is built at each read, before `keep` is called, so it comes from the current
    // `startsAt` and `timeZone`, also on a copy that was moved.
    return keep(this, 'startsAtDateTime', readInstant(this.startsAt, this.timeZone));
  }

  get endsAtDateTime(): DateTime {
    return keep(this, 'endsAtDateTime', readInstant(this.endsAt, this.timeZone));
  }

  /** The service may not know the end yet, or not want it seen. */
  get isEndKnown(): boolean {
    // A hidden end counts as unknown even when `endsAt` holds a usable instant.
    return !this.hideEndsAt && this.endsAtDateTime.isValid;
  }

  get duration(): Duration {
    // Time that really passes, not the difference on the clock: 22:00 to 06:00 lasts 7 hours in
    // the night that skips one.
    return lengthBetweenTimes(this.startsAt, this.endsAt);
  }

  get spansMultipleDays(): boolean {
    // An end at exactly midnight already belongs to the next day, so 16:00 to 00:00 gives true.
    return this.startsAtDateTime.day !== this.endsAtDateTime.day;
  }

  get createdAtDateTime(): DateTime {
    // No zone is passed, unlike for start and end: this is a moment for the person looking, not a
    // time of the shift.
    return readInstant(this.createdAt);
  }

  get updatedAtDateTime(): DateTime | undefined {
    return toDateTime(this.updatedAt);
  }

  get approvalUpdatedAtDateTime(): DateTime | undefined {
    return toDateTime(this.approvalUpdatedAt);
  }

  get requestApprovalAtDateTime(): DateTime | undefined {
    return toDateTime(this.requestApprovalAt);
  }

  get seenAtDateTime(): DateTime | undefined {
    return toDateTime(this.seenAt);
  }

  get employeeNoteAtDateTime(): DateTime | undefined {
    return toDateTime(this.employeeNoteAt);
  }

  get standbyExpiresAtDateTime(): DateTime | undefined {
    return toDateTime(this.standbyExpiresAt);
  }

  get standbyExpireInDuration(): Duration | undefined {
    return minutesToDuration(this.standbyExpireInM);
  }

  get DTSL() {
    const { divisionId, teamId, skillId, locationId } = this;
    // A new object at each read, so compare its fields and not its identity.
    return { divisionId, teamId, skillId, locationId };
  }

  get isOpen(): boolean {
    // True for null and undefined alike. An empty id is neither open here nor assigned below, so
    // the two getters are not exact opposites.
    return this.memberId == null;
  }

  get hasAssignedMember(): boolean {
    return !!this.memberId;
  }

  /** Whether somebody else had the shift first. */
  get hasReplacement(): boolean {
    const first = this.initialRequestInfo?.memberId;
    // Also true when the first member is gone and nobody has taken the shift since.
    return !!first && first !== this.memberId;
  }

  get isReplacement(): boolean {
    // Concerns the shift's own type; `hasReplacementRequest` asks about the request it carries.
    return this.type === EventType.Replacement;
  }

  get isRecurrent(): boolean {
    return !!this.rrule;
  }

  get needsApproval(): boolean {
    return this.approvalState?.status === ApprovalStatus.NEEDS_APPROVAL;
  }

  /** The shift's own approval counts before that of its request. */
  get isRefused(): boolean {
    // With an approved shift and a refused request this is false, while `isRequestRefused` stays
    // true. The request decides just when the shift has no approval state.
    return this.approvalState
      ? this.approvalState.status === ApprovalStatus.REFUSED
      : this.isRequestRefused;
  }

  get isRequestRefused(): boolean {
    return !!this.request?.isRefused;
  }

  get hasReplacementRequest(): boolean {
    return !!this.request?.isReplacement;
  }

  get hasSwapRequest(): boolean {
    return !!this.request?.isSwap;
  }

  get hasOpenShiftRequest(): boolean {
    return !!this.request?.isOpenShift;
  }

  get canInviteMore(): boolean {
    // Swaps are left out. A request without an approval state counts as approved; one still
    // waiting for a decision blocks further invitations.
    return (
      (this.hasReplacementRequest || this.hasOpenShiftRequest) &&
      !this.isDraft &&
      !!this.request?.isApproved
    );
  }

  get isPublishedInternally(): boolean {
    // A request on a draft is merely prepared; `hasDraftInternalPublishRequest` covers that half.
    return !this.isDraft && !!this.request;
  }

  get isPublishedExternally(): boolean {
    // The draft flag plays no part, so a draft with an active market request counts as published,
    // here and in `isPublished`.
    return this.marketRequest?.status === MarketRequestStatus.active;
  }

  get isPublished(): boolean {
    return this.isPublishedInternally || this.isPublishedExternally;
  }

  get hasDraftInternalPublishRequest(): boolean {
    return this.isDraft && !!this.request;
  }

  get hasDraftExternalPublishRequest(): boolean {
    // Accepts a market request of either status, unlike `isPublishedExternally`.
    return this.isDraft && !!this.marketRequest;
  }

  get hasInactiveMarketRequest(): boolean {
    return this.marketRequest?.status === MarketRequestStatus.inactive;
  }

  get shouldShowInvitations(): boolean {
    // The initial request is enough, so the invitations stay visible after the current request is
    // gone.
    return !!(this.request || this.initialRequestInfo);
  }

  get isClockingEnabled(): boolean {
    return !!this.clocking?.uiState?.enabled;
  }

  get isClockingLocked(): boolean {
    return !!this.clocking?.locked;
  }

  get isClockingValidated(): boolean {
    return !!this.clocking?.isValidated;
  }

  get shouldShowClockingInfo(): boolean {
    // These rule the clocking out whatever has been recorded.
    if (!this.hasAssignedMember || this.isDraft || this.isCancelled) return false;
    const { clocking, startsAt } = this;
    // From the start on it shows even with nothing recorded; before, it takes a clocking or a
    // description. The result depends on the current time, so it can change while the shift does
    // not.
    return startsAt <= Date.now() || !!(clocking?.hasClocking || clocking?.hasGlobalDescription);
  }

  get hasPaidBreaks(): boolean {
    return !!this.settings?.paidBreaks?.length;
  }

  get hasUnpaidBreaks(): boolean {
    // A break of 0 minutes is no break.
    return (this.settings?.breakPeriodInM ?? 0) > 0;
  }

  get hasPremiums(): boolean {
    return !!this.premiums?.length;
  }

  /**
   * The option's type is taken from the imported function, so the two stay in step.
   */
  getAnchorDate(option?: Parameters<typeof getAnchorDate>[1]): DateTime {
    // The bare name is the imported function, not this method, so nothing recurses.
    return getAnchorDate(this, option);
  }

  getAnswerCount(): number {
    // The choice falls on the request as a whole, not on its answers: a current request without
    // answers gives 0 even if the initial one had 4.
    return (this.request ?? this.initialRequestInfo)?.answers?.length ?? 0;
  }

  getAnswerForMemberId(memberId: string): EventAnswer | undefined {
    // Looks in the current request alone, whereas `getAnswerCount` can fall back on the initial
    // one.
    return this.request?.getAnswerForMemberId(memberId);
  }

  getHasTasks(): boolean {
    return !!this.tasks?.length;
  }

  getHasSwapRequest(): boolean {
    return this.hasSwapRequest;
  }

  getInterestedAnswersCount(): number {
    return this.request?.interestedAnswersCount ?? 0;
  }

  getIsAssignedToMember(memberId: string): boolean {
    return this.memberId === memberId;
  }

  getIsPast(dateTime: DateTime): boolean {
    // Judged by the start, so a shift still in progress is past, as is one that starts at this
    // very moment.
    return this.startsAt <= dateTime.toMillis();
  }

  /** Whether the member waits to be given somebody else's shift. */
  getIsMemberInterested(memberId: string): boolean {
    // An accepted answer no longer waits, and the member who already has the shift is left out
    // even if their answer still needs approval.
    return (
      !this.getIsAssignedToMember(memberId) && !!this.getAnswerForMemberId(memberId)?.needsApproval
    );
  }

  getPaidBreakDuration(): Duration {
    // The unpaid break is not included. Without paid breaks the sum is 0, which gives a duration
    // of zero.
    return minutesToDuration(sumBreaks(this.settings?.paidBreaks));
  }

  getRecurrenceRule(): RRuleExtended | null {
    // Null for a shift that does not recur.
    return readRecurrenceRule(this.rrule);
  }

  /** How many members the shift wants. */
  getShiftCount(): number {
    // A shift without a request, or whose request names no number, wants one member.
    return this.request?.openShiftCount ?? 1;
  }
}
