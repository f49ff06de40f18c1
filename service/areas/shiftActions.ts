import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { eventActionEndpoints } from '@/model/scheduling/event/endpoints';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { UpdateEventRequest } from '@/model/scheduling/event/eventRequests';
import { MarketRequestStatus } from '@/model/scheduling/event/EventMarketRequest';
import { codeToAssign } from '../data/shifts/actionRules';
import { editShift } from '../data/shifts/editShift';
import { findChanges } from '../data/shifts/findChanges';
import { answerOf, mayView } from '../data/shifts/rights';
import { planShift } from '../data/shifts/planShift';
import { moveRule, repeatShift } from '../data/shifts/series';
import { shiftsOf } from '../data/shifts/shifts';
import { showShift } from '../data/shifts/showShifts';
import { giveTo, inviteNext } from '../data/shifts/staffShift';
import { handle } from '../frame/handle';
import { Refusal } from '../frame/Refusal';
import { changeShifts, requireMembers } from './changeShifts';
import { createFields, editFields, scopeFields } from './shiftFields';
import { shiftIn } from './shifts';

const {
  ANSWER_YES_AS_MANAGER,
  APPROVE_EVENT,
  CANCEL_EVENT,
  CONFIRM_EVENT,
  DELETE_EVENT,
  DENY_EVENT,
  EDIT_EVENT,
  PUBLISH_EVENT,
  RESTORE_EVENT,
  SET_DRAFT,
  SET_OPEN,
} = EventActionCode;

/** Taking the member away and going back to a draft come alone; everything else is an edit. */
function codeOf({ memberIds, isDraft, ...others }: UpdateEventRequest): EventActionCode {
  if (Object.keys(others).length) return EDIT_EVENT;
  if (memberIds === null) return SET_OPEN;
  return isDraft ? SET_DRAFT : EDIT_EVENT;
}

/** What becomes of a shift itself. */
export const shiftActions = [
  handle(eventActionEndpoints.create, { body: createFields }, (call) => {
    const { memberIds, toReplaceMemberId, openShiftCount } = call.body;
    if (memberIds.length || !openShiftCount) requireMembers(call.company, memberIds);
    if (toReplaceMemberId) requireMembers(call.company, [toReplaceMemberId]);
    planShift(call.body, call.viewer);
  }),
  handle(eventActionEndpoints.seen, { body: { eventIds: ['string'] } }, (call) => {
    const { viewer } = call;
    for (const shift of shiftsOf(viewer)) {
      if (!call.body.eventIds.includes(shift._id) || !mayView(shift, viewer)) continue;
      if (shift.memberId === viewer.id) shift.seenAt ??= viewer.now;
      const answer = answerOf(shift, viewer.id);
      if (answer) answer.inAppSeenAt ??= viewer.now;
    }
  }),
  handle(eventActionEndpoints.updateEmployeeNote, { body: { employeeNote: 'string' } }, (call) => {
    const { viewer } = call;
    const shift = shiftIn(call);
    if (shift.memberId !== viewer.id)
      throw new Refusal(403, {
        en: 'Only the employee who has this shift may write this note.',
        fr: 'Seul l’employé assigné à ce quart peut écrire cette note.',
        es: 'Solo el empleado que tiene este turno puede escribir esta nota.',
      });
    shift.employeeNote = call.body.employeeNote || undefined;
    shift.employeeNoteAt = viewer.now;
    return showShift(shift, viewer);
  }),

  handle(
    eventActionEndpoints.approve,
    { body: { isApproved: 'boolean', 'refusalReason?': 'string' } },
    (call) => {
      const { isApproved, refusalReason } = call.body;
      changeShifts(call, isApproved ? APPROVE_EVENT : DENY_EVENT, (shift, { id, now }) =>
        Object.assign(shift, {
          approvalState: isApproved
            ? { status: ApprovalStatus.APPROVED }
            : { status: ApprovalStatus.REFUSED, refusalReason },
          approvalUpdatedAt: now,
          approvalUpdatedByMemberId: id,
        }),
      );
    },
  ),
  handle(eventActionEndpoints.confirm, { body: {} }, (call) => {
    changeShifts(call, CONFIRM_EVENT, (shift) =>
      Object.assign(shift, { isStandby: false, standbyExpiresAt: undefined }),
    );
  }),
  handle(
    eventActionEndpoints.cancel,
    { body: { isCancelled: 'boolean', 'reason?': 'string', ...scopeFields } },
    (call) => {
      const { isCancelled, reason, ...scope } = call.body;
      changeShifts(
        call,
        isCancelled ? CANCEL_EVENT : RESTORE_EVENT,
        (shift) => Object.assign(shift, { isCancelled, cancelledReason: reason || undefined }),
        scope,
      );
    },
  ),
  handle(eventActionEndpoints.publish, { body: scopeFields }, (call) =>
    changeShifts(
      call,
      PUBLISH_EVENT,
      (shift, viewer) => {
        Object.assign(shift, { isDraft: false, seenAt: undefined });
        if (shift.marketRequest) shift.marketRequest.status = MarketRequestStatus.active;
        if (shift.request && !shift.memberId && !shift.request.answers?.length)
          inviteNext(shift, viewer);
      },
      call.body,
    ),
  ),

  handle(eventActionEndpoints.take, { body: scopeFields }, (call) => {
    changeShifts(
      call,
      ANSWER_YES_AS_MANAGER,
      (shift, viewer) => giveTo(shift, [viewer.id], viewer),
      call.body,
    );
  }),
  handle(
    eventActionEndpoints.assign,
    { body: { memberIds: ['string'], ...scopeFields } },
    (call) => {
      const { memberIds, ...scope } = call.body;
      requireMembers(call.company, memberIds);
      changeShifts(
        call,
        codeToAssign(shiftIn(call)),
        (shift, viewer) => giveTo(shift, memberIds, viewer),
        scope,
      );
    },
  ),
  handle(eventActionEndpoints.update, { body: { ...editFields, ...scopeFields } }, (call) => {
    const { andTheFollowing, all, toDate, ...changes } = call.body;
    if (changes.memberIds) requireMembers(call.company, changes.memberIds);
    const before = { ...shiftIn(call) };
    const changed = findChanges(changes, before);
    if ((andTheFollowing || all) && changed.startsAt && changed.rrule === undefined)
      changed.rrule = moveRule(before, changed.startsAt);
    changeShifts(
      call,
      codeOf(changes),
      (shift, viewer) => editShift(shift, changed, before, viewer),
      { andTheFollowing, all, toDate },
    );
    if (changes.rrule && changes.rrule !== before.rrule) repeatShift(shiftIn(call), call, toDate);
  }),
  handle(eventActionEndpoints.deleteOne, { query: scopeFields }, (call) => {
    const shifts = shiftsOf(call);
    changeShifts(
      call,
      DELETE_EVENT,
      (shift) => void shifts.splice(shifts.indexOf(shift), 1),
      call.query,
    );
  }),
];
