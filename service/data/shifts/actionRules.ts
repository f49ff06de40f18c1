/*
 * Decides what a viewer may do with a shift. `assess` reduces shift and viewer to plain yes-or-no
 * facts, and the table of rules tests these for each action: first who may do it, then whether the
 * time is right. possibleActions filters the table to get the buttons, while findObstacle tests
 * one action and explains a refusal, which `permit` throws. As both use the same rules, a change
 * to the table affects the buttons and the checks together.
 */
import { DateTime } from 'luxon';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { MarketRequestStatus } from '@/model/scheduling/event/EventMarketRequest';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { Refusal } from '../../frame/Refusal';
import { memberNameOf } from '../memberNameOf';
import type { Viewer } from '../Viewer';
import { answerOf, requestOf } from './rights';
import type { Shift } from './Shift';

/** What decides on the buttons of a shift, and on whether pressing them still does something. */
function assess(shift: Shift, viewer: Viewer) {
  const request = requestOf(shift);
  const isOwn = shift.memberId === viewer.id;
  const isUsual = !shift.isDraft && !shift.isCancelled;
  // One answer with the status is enough. Without a request or answers the result is false.
  const has = (status: EventAnswerStatus) =>
    !!request?.answers?.some((answer) => answer.status === status);
  // The facts are worked out anew for each call, since several depend on viewer.now. A standby
  // without an expiry stays one for good. isComing needs a shift that is neither a draft nor
  // cancelled and has not started: one that starts at this very moment is no longer coming.
  return {
    isOwn,
    isLed: viewer.leads(shift.teamId),
    isAssigned: !!shift.memberId,
    isDraft: shift.isDraft,
    isCancelled: shift.isCancelled,
    isStandby: shift.isStandby && (shift.standbyExpiresAt ?? Infinity) > viewer.now,
    isComing: isUsual && shift.startsAt > viewer.now,
    isInvited: !isOwn && !!answerOf(shift, viewer.id),
    isUndecided: shift.approvalState?.status === ApprovalStatus.NEEDS_APPROVAL,
    isRequested: !!request,
    isRequestUndecided: request?.approvalState?.status === ApprovalStatus.NEEDS_APPROVAL,
    isReplacement: request?.type === EventRequestType.Replacement,
    isSwap: request?.type === EventRequestType.Swap,
    isWanted: has(EventAnswerStatus.Needs_approval),
    isChosen: has(EventAnswerStatus.Selected),
    isOnMarket: shift.marketRequest?.status === MarketRequestStatus.active,
  };
}

/**
 * Tests see the facts alone, not the shift or the viewer, so a rule that needs something new needs
 * another field in `assess`.
 */
type Test = (situation: ReturnType<typeof assess>) => boolean;

const anybody: Test = () => true;
const anytime = anybody;
const leader: Test = (s) => s.isLed;
const holder: Test = (s) => s.isOwn;
/**
 * Somebody who leads the team of their own shift does not count here. They get
 * CREATE_REPLACEMENT_REQUEST in place of REQUEST_REPLACEMENT, so the two do not appear side by
 * side.
 */
const employee: Test = (s) => s.isOwn && !s.isLed;

/**
 * A request that still waits for approval cannot invite anybody yet, and a swap does not invite
 * this way at all.
 */
const canInvite: Test = (s) => s.isComing && s.isRequested && !s.isSwap && !s.isRequestUndecided;

/** Who may do something, and while what is so; in the order of the buttons. */
const rules: Partial<Record<EventActionCode, [who: Test, when: Test]>> = {
  ANSWER_NO: [anybody, (s) => s.isInvited && s.isComing && !s.isSwap],
  ANSWER_YES: [(s) => !s.isLed, (s) => s.isInvited && s.isComing && !s.isSwap],
  ANSWER_YES_AS_MANAGER: [leader, (s) => s.isInvited && s.isComing && !s.isSwap],
  ANSWER_SWAP: [anybody, (s) => s.isInvited && s.isComing && s.isSwap && !s.isRequestUndecided],
  SWAP_FINAL_CHOICE: [holder, (s) => s.isSwap && s.isWanted && !s.isRequestUndecided],
  DENY_EVENT: [leader, (s) => s.isUndecided],
  APPROVE_EVENT: [leader, (s) => s.isUndecided],
  DENY_REQUEST: [leader, (s) => s.isRequestUndecided && s.isReplacement],
  APPROVE_REQUEST: [leader, (s) => s.isRequestUndecided && s.isReplacement],
  APPROVE_SWAP_REQUEST: [leader, (s) => s.isRequestUndecided && s.isSwap && !s.isChosen],
  APPROVE_SWAP_FINAL_CHOICE: [leader, (s) => s.isRequestUndecided && s.isSwap && s.isChosen],
  CANCEL_EVENT: [leader, (s) => s.isComing],
  CONFIRM_EVENT: [leader, (s) => s.isComing && s.isStandby],
  REQUEST_REPLACEMENT: [employee, (s) => s.isComing && !s.isRequested],
  REQUEST_SWAP: [employee, (s) => s.isComing && !s.isRequested],
  CREATE_REPLACEMENT_REQUEST: [leader, (s) => s.isAssigned && s.isComing && !s.isRequested],
  CREATE_SWAP_REQUEST: [leader, (s) => s.isAssigned && s.isComing && !s.isRequested],
  CANCEL_REPLACEMENT_REQUEST: [holder, (s) => s.isReplacement && s.isComing],
  CANCEL_SWAP_REQUEST: [holder, (s) => s.isSwap && s.isComing],
  DISMISS_REQUEST: [(s) => s.isLed && !s.isOwn, (s) => s.isComing && (s.isReplacement || s.isSwap)],
  EDIT_EVENT: [leader, (s) => !s.isCancelled],
  PUBLISH_EVENT: [leader, (s) => s.isDraft],
  ASSIGN_V2: [leader, (s) => s.isDraft && !s.isAssigned],
  ASSIGN: [leader, (s) => s.isComing && !s.isAssigned],
  REASSIGN: [leader, (s) => s.isComing && s.isAssigned],
  CREATE_INVITATIONS: [leader, canInvite],
  INVITE_NEXT: [leader, canInvite],
  PUBLISH_TO_MARKET: [leader, (s) => s.isComing && !s.isAssigned && !s.isOnMarket],
  EDIT_MARKET_EVENT: [leader, (s) => s.isOnMarket],
  UNPUBLISH_FROM_MARKET: [leader, (s) => s.isOnMarket],
  SET_OPEN: [leader, (s) => s.isComing && s.isAssigned],
  SET_DRAFT: [leader, (s) => s.isComing],
  RESTORE_EVENT: [leader, (s) => s.isCancelled],
  COPY_EVENT: [leader, anytime],
  SPLIT_EVENT: [leader, (s) => s.isComing && s.isAssigned],
  CREATE_LEAVE_REQUEST: [holder, (s) => s.isComing],
  NOTIFY_MANAGERS: [employee, (s) => s.isStandby],
  CONTACT_MANAGER: [employee, anytime],
  CONTACT_MEMBER: [(s) => s.isLed && !s.isOwn, (s) => s.isAssigned],
  DELETE_EVENT: [leader, anytime],
};

/**
 * Object.entries keeps the order in which the rules are written, so moving a rule moves its
 * button.
 */
const entries = Object.entries(rules) as [EventActionCode, [who: Test, when: Test]][];

/**
 * Only findObstacle reads this set, so possibleActions can still list both codes for a shift whose
 * hours are locked.
 */
const changesHours = new Set([EventActionCode.DELETE_EVENT, EventActionCode.EDIT_EVENT]);

/**
 * Stands in for a code without a rule: nobody may do it, so findObstacle answers with 403.
 */
const none: [Test, Test] = [() => false, anytime];

/** What the viewer can do with a shift, in the order of the buttons. */
export function possibleActions(shift: Shift, viewer: Viewer): EventActionCode[] {
  const situation = assess(shift, viewer);
  return entries
    .filter(([, [who, when]]) => who(situation) && when(situation))
    .map(([code]) => code);
}

/** An open shift is assigned, another goes to a new member. */
export function codeToAssign({ memberId, isDraft }: Shift): EventActionCode {
  // Whether somebody has the shift is looked at first, so the draft flag matters for open shifts
  // alone.
  if (memberId) return EventActionCode.REASSIGN;
  return isDraft ? EventActionCode.ASSIGN_V2 : EventActionCode.ASSIGN;
}

/** What stands against it: no right to do it, or that it comes too late. */
export function findObstacle(
  code: EventActionCode,
  shift: Shift,
  viewer: Viewer,
): Refusal | undefined {
  const [who, when] = rules[code] ?? none;
  const situation = assess(shift, viewer);
  // The right comes before the time: somebody who may not do it gets a 403, even if it is also too
  // late. The later refusals are a 400, as the person would have the right but the shift no longer
  // allows it.
  if (!who(situation))
    return new Refusal(403, {
      en: 'You are not allowed to do this with this shift.',
      fr: 'Vous n’êtes pas autorisé à faire cela avec ce quart.',
      es: 'No tiene permiso para hacer esto con este turno.',
    });
  if (!when(situation)) return tooLate(shift, viewer);
  // Comes last, since the rules do not know about locked hours. DELETE_EVENT, which has no limit
  // in time, is still refused here once they are locked.
  if (changesHours.has(code) && shift.clocking?.locked)
    return new Refusal(400, {
      en: 'The hours of this shift are already paid.',
      fr: 'Les heures de ce quart sont déjà payées.',
      es: 'Las horas de este turno ya están pagadas.',
    });
  return undefined;
}

/**
 * Returns nothing if the action is allowed, so it has to be called before the shift is changed.
 * Use findObstacle where a refusal should be handled and not thrown.
 */
export function permit(code: EventActionCode, shift: Shift, viewer: Viewer): void {
  const obstacle = findObstacle(code, shift, viewer);
  if (obstacle) throw obstacle;
}

/** Tells who was faster, where somebody was. */
export function tooLate(shift: Shift, { id, company, language }: Viewer): Refusal {
  const { updatedAt, updatedByMemberId, timeZone } = shift;
  // Viewers are not told about their own change: the empty name leads to the general message, as
  // does a shift without a time of change.
  const name = updatedByMemberId === id ? '' : memberNameOf(company, updatedByMemberId);
  if (!updatedAt || !name)
    return new Refusal(400, {
      en: 'This is no longer possible with this shift.',
      fr: 'Ce n’est plus possible avec ce quart.',
      es: 'Ya no es posible hacer esto con este turno.',
    });
  // The time is written in the time zone of the shift but in the language of the viewer. The three
  // texts below share this one string, so the date does not follow the language of each text.
  const at = DateTime.fromMillis(updatedAt, { zone: timeZone, locale: language }).toLocaleString(
    DateTime.DATETIME_MED,
  );
  return new Refusal(400, {
    en: `This is no longer possible: ${name} changed the shift on ${at}.`,
    fr: `Ce n’est plus possible : ${name} a modifié le quart le ${at}.`,
    es: `Ya no es posible: ${name} cambió el turno el ${at}.`,
  });
}
