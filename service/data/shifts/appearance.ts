import { EventClockingStatus } from '@/model/scheduling/clocking/EventClocking';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { MarketRequestStatus } from '@/model/scheduling/event/EventMarketRequest';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { EventText } from '@/model/scheduling/event/EventText';
import {
  EventBorder,
  EventIcon,
  EventIconColor,
  EventIconEffect,
  type EventUiProperties,
} from '@/model/scheduling/event/EventUiProperties';
import { memberNameOf } from '../memberNameOf';
import type { Viewer } from '../Viewer';
import { findClockingIssue, readClocking } from './readClocking';
import { answerOf } from './rights';
import type { Shift } from './Shift';

const { HIGH, MEDIUM, LOW, SPECIAL, GRAY, BLUE, MARKET } = EventIconColor;
const { DOT, HAND, CLOCK, BREAK, PAID_BREAK, ON_CALL, LOCATION, AUTO_PUNCH_OUT } = EventIcon;

/** What is said of a shift, in which colour, and with which icon. */
type Look = [text: EventText, color: EventIconColor, icon?: EventIcon, isUrgent?: boolean];

/** How a shift is shown to the one who looks at it. */
export function appearanceOf(shift: Shift, viewer: Viewer): EventUiProperties | undefined {
  const isLed = viewer.leads(shift.teamId);
  const look = findLook(shift, viewer, isLed);
  const isOnMarket = isLed && shift.marketRequest?.status === MarketRequestStatus.active;
  if (!look && !isOnMarket) return undefined;
  const [text, color, icon, isUrgent] = look ?? [];
  return {
    text,
    textColor: color,
    icon,
    iconColor: color,
    iconEffect: isUrgent ? EventIconEffect.Pulsating : EventIconEffect.None,
    args: { name: nameInterested(shift, viewer) },
    border: shift.isDraft || !shift.memberId ? EventBorder.DASHED : EventBorder.NORMAL,
    ...(isOnMarket && {
      marketText: shift.marketRequest?.applicationIds?.length
        ? EventText.MARKET_REQUEST_PENDING
        : EventText.MARKET_REQUEST_LOOKING,
      marketTextColor: MARKET,
      marketIcon: DOT,
      marketIconColor: MARKET,
    }),
    ...(shift.fromTimeEntry && {
      secondaryIcon: EventIcon.MANUAL_ENTRY,
      secondaryIconColor: GRAY,
    }),
  };
}

/** Who wants the shift; of a swap that is offered, who offers it. */
function nameInterested(shift: Shift, { company, id }: Viewer): string {
  const { request } = shift;
  const isOffered = !!answerOf(shift, id);
  const wanted = request?.answers?.find(
    ({ status }) => status === EventAnswerStatus.Needs_approval,
  );
  return memberNameOf(company, isOffered ? request?.memberId : wanted?.memberId);
}

function findLook(shift: Shift, viewer: Viewer, isLed: boolean): Look | undefined {
  const isOwn = shift.memberId === viewer.id;
  if (shift.isCancelled) return [EventText.CANCELLED, HIGH, EventIcon.CANCELLED];
  if (shift.isDraft) return [EventText.DRAFT, GRAY, EventIcon.DRAFT];
  const answer = answerOf(shift, viewer.id);
  if (answer && !isOwn) return lookInvited(shift.request?.type, answer.status);
  if (!isOwn && !isLed) return undefined;

  if (shift.approvalState?.status === ApprovalStatus.NEEDS_APPROVAL)
    return isLed
      ? [EventText.UNSCHEDULED_PENDING_MANAGER, MEDIUM, DOT, true]
      : [EventText.UNSCHEDULED_PENDING, MEDIUM, DOT];
  if (shift.approvalState?.status === ApprovalStatus.REFUSED)
    return [EventText.UNSCHEDULED_REFUSED, HIGH, DOT];
  if (shift.isStandby) {
    if ((shift.standbyExpiresAt ?? Infinity) < viewer.now)
      return [EventText.ON_CALL_EXPIRED, GRAY, ON_CALL];
    return isLed
      ? [EventText.ON_CALL_PENDING_MANAGER, MEDIUM, ON_CALL, true]
      : [EventText.ON_CALL_PENDING, MEDIUM, ON_CALL];
  }
  return (
    (shift.request && lookRequested(shift.request, isLed)) ||
    lookClocked(shift, viewer.now) ||
    (isOwn && !shift.seenAt ? [EventText.NEW_EVENT, BLUE, DOT] : undefined)
  );
}

/** To somebody who could take the shift. */
function lookInvited(type: EventRequestType | undefined, status: EventAnswerStatus): Look {
  const isSwap = type === EventRequestType.Swap;
  if (status === EventAnswerStatus.Refused) return [EventText.DECLINED_EVENT, GRAY, HAND];
  if (status !== EventAnswerStatus.Waiting)
    return [
      isSwap ? EventText.SWAP_INTERESTED_EVENT_PENDING : EventText.INTERESTED_EVENT_PENDING,
      SPECIAL,
      HAND,
    ];
  if (isSwap) return [EventText.SWAP_EVENT_AVAILABLE, BLUE, HAND, true];
  return type === EventRequestType.Replacement
    ? [EventText.REPLACEMENT_EVENT_AVAILABLE, BLUE, HAND, true]
    : [EventText.OPEN_EVENT_AVAILABLE, BLUE, HAND, true];
}

/** To the one who asked, and to those who lead the team. */
function lookRequested(
  { type, approvalState, answers = [] }: NonNullable<Shift['request']>,
  isLed: boolean,
): Look {
  const has = (status: EventAnswerStatus) => answers.some((answer) => answer.status === status);
  const waitsFor = (manager: EventText, own: EventText): Look => [
    isLed ? manager : own,
    MEDIUM,
    DOT,
    isLed,
  ];
  const isWanted = has(EventAnswerStatus.Needs_approval);

  if (approvalState?.status === ApprovalStatus.REFUSED) return [EventText.DECLINED, HIGH, DOT];
  if (approvalState?.status === ApprovalStatus.NEEDS_APPROVAL) {
    if (type !== EventRequestType.Swap)
      return waitsFor(
        EventText.REPLACEMENT_REQUEST_PENDING_MANAGER,
        EventText.REPLACEMENT_REQUEST_PENDING,
      );
    return has(EventAnswerStatus.Selected)
      ? waitsFor(EventText.SWAP_FINAL_CHOICE_PENDING_MANAGER, EventText.SWAP_FINAL_CHOICE_PENDING)
      : waitsFor(EventText.SWAP_REQUEST_PENDING_MANAGER, EventText.SWAP_REQUEST_PENDING);
  }
  if (type === EventRequestType.Swap) {
    if (!isWanted) return [EventText.SWAP_REQUEST_LOOKING, LOW, DOT];
    return isLed
      ? [EventText.SWAP_REQUEST_INTERESTED_MANAGER, SPECIAL, HAND]
      : [EventText.SWAP_REQUEST_INTERESTED, SPECIAL, HAND, true];
  }
  if (!isLed) return [EventText.REPLACEMENT_REQUEST_LOOKING, LOW, DOT];
  if (isWanted) return [EventText.REQUEST_INTERESTED, SPECIAL, HAND, true];
  const isReplacement = type === EventRequestType.Replacement;
  if (answers.every(({ status }) => status === EventAnswerStatus.Refused))
    return [
      isReplacement
        ? EventText.REPLACEMENT_REQUEST_NO_EMPLOYEES_FOUND_MANAGER
        : EventText.OPEN_SHIFT_NO_EMPLOYEES_FOUND_MANAGER,
      HIGH,
      DOT,
    ];
  return [
    isReplacement
      ? EventText.REPLACEMENT_REQUEST_LOOKING_MANAGER
      : EventText.OPEN_SHIFT_LOOKING_MANAGER,
    LOW,
    DOT,
  ];
}

const issueIcons: Partial<Record<EventText, EventIcon>> = {
  [EventText.IRREGULAR_LOCATION]: LOCATION,
  [EventText.IRREGULAR_AUTO_PUNCH_OUT]: AUTO_PUNCH_OUT,
};

function lookClocked(shift: Shift, now: number): Look | undefined {
  if (!shift.memberId || shift.startsAt > now) return undefined;
  const clocking = readClocking(shift, now);
  const issue = findClockingIssue(shift, now);
  if (clocking.in?.at && !clocking.out?.at) {
    const pause = clocking.breaks?.find(({ out }) => !out?.at);
    if (!pause) return [EventText.WORKING, SPECIAL, CLOCK, true];
    return pause.isPaying
      ? [EventText.IN_PAID_BREAK, LOW, PAID_BREAK, true]
      : [EventText.IN_BREAK, LOW, BREAK, true];
  }
  if (issue) return [issue, HIGH, issueIcons[issue] ?? CLOCK];
  if (clocking.in?.at) return [EventText.PAID_DURATION, SPECIAL];
  return clocking.status === EventClockingStatus.VALIDATED
    ? [EventText.ABSENT_VALIDATED, GRAY]
    : undefined;
}
