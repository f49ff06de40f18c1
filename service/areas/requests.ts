import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { EventAnswerResponseStatus, EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { replacementEndpoints, swapEndpoints } from '@/model/scheduling/invitation/endpoints';
import { permit } from '../data/shifts/actionRules';
import { requestReplacement, startReplacement } from '../data/shifts/replacements';
import type { Shift } from '../data/shifts/Shift';
import { showShift } from '../data/shifts/showShifts';
import { askForSwap, choose, requestSwap, takeOffer } from '../data/shifts/swapShifts';
import { oneOf, orNull } from '../frame/fields';
import { handle } from '../frame/handle';
import { found } from '../frame/Refusal';
import { changeShifts, findShifts, requireMembers } from './changeShifts';
import { premiumFields } from './shiftFields';
import { findShift, shiftIn } from './shifts';

const {
  ANSWER_SWAP,
  APPROVE_REQUEST,
  APPROVE_SWAP_FINAL_CHOICE,
  APPROVE_SWAP_REQUEST,
  CANCEL_REPLACEMENT_REQUEST,
  CANCEL_SWAP_REQUEST,
  CREATE_REPLACEMENT_REQUEST,
  CREATE_SWAP_REQUEST,
  DISMISS_REQUEST,
  REQUEST_REPLACEMENT,
  REQUEST_SWAP,
  SWAP_FINAL_CHOICE,
} = EventActionCode;
const { NO, YES } = EventAnswerResponseStatus;
const { Needs_approval, Refused, Selected } = EventAnswerStatus;

const approved = { status: ApprovalStatus.APPROVED };

const replacementFields = {
  'withMemberId?': 'string',
  'settings?': { 'invitationRuleId?': orNull('string'), 'subsApproval?': 'boolean' },
  'premiums?': [premiumFields],
} as const;

const chosenOf = ({ request }: Shift) =>
  request?.answers?.find(({ status }) => status === Selected);

/** Whoever agrees to a request may refuse it. */
function codeToDecide(shift: Shift): EventActionCode {
  if (shift.request?.type !== EventRequestType.Swap) return APPROVE_REQUEST;
  return chosenOf(shift) ? APPROVE_SWAP_FINAL_CHOICE : APPROVE_SWAP_REQUEST;
}

/** What is asked for by a member who cannot work a shift. */
export const requests = [
  handle(
    replacementEndpoints.create,
    { body: { reason: 'string', ...replacementFields } },
    (call) => {
      const { withMemberId } = call.body;
      if (withMemberId) requireMembers(call.company, [withMemberId]);
      const isLed = call.viewer.leads(shiftIn(call).teamId);
      changeShifts(
        call,
        isLed ? CREATE_REPLACEMENT_REQUEST : REQUEST_REPLACEMENT,
        (shift, viewer) => {
          if (isLed) startReplacement(shift, call.body, viewer);
          else requestReplacement(shift, call.body.reason, viewer);
        },
      );
    },
  ),
  handle(
    replacementEndpoints.approveRequest,
    { body: { isApproved: 'boolean', 'refusalReason?': 'string', ...replacementFields } },
    (call) => {
      const { isApproved, refusalReason, ...replacement } = call.body;
      if (replacement.withMemberId) requireMembers(call.company, [replacement.withMemberId]);
      changeShifts(call, codeToDecide(shiftIn(call)), (shift, viewer) => {
        const { request } = shift;
        const chosen = chosenOf(shift);
        if (!request) return;
        if (!isApproved) request.approvalState = { status: ApprovalStatus.REFUSED, refusalReason };
        else if (request.type === EventRequestType.Replacement)
          startReplacement(shift, replacement, viewer);
        else if (chosen) choose(shift, chosen, viewer);
        else askForSwap(shift, { ...request, approvalState: approved }, viewer);
        shift.requestApprovalAt = viewer.now;
        shift.requestApprovalMemberId = viewer.id;
      });
    },
  ),
  handle(replacementEndpoints.dismissRequest, (call) => {
    const { memberId, request } = shiftIn(call);
    const isSwap = request?.type === EventRequestType.Swap;
    const own = isSwap ? CANCEL_SWAP_REQUEST : CANCEL_REPLACEMENT_REQUEST;
    changeShifts(call, memberId === call.member._id ? own : DISMISS_REQUEST, (shift) => {
      shift.request = undefined;
    });
  }),

  handle(swapEndpoints.create, { body: { reason: 'string', withEventIds: ['string'] } }, (call) => {
    const { reason, withEventIds: swapEventIds } = call.body;
    const isLed = call.viewer.leads(shiftIn(call).teamId);
    changeShifts(call, isLed ? CREATE_SWAP_REQUEST : REQUEST_SWAP, (shift, viewer) =>
      requestSwap(shift, { reason, swapEventIds }, viewer),
    );
  }),
  handle(
    swapEndpoints.answer,
    { body: { answers: [{ answerId: 'string', responseStatus: oneOf(NO, YES) }] } },
    (call) => {
      const { shift, viewer } = findShifts(call, ANSWER_SWAP);
      const answers = shift.request?.answers ?? [];
      const decided = call.body.answers.map(({ answerId, responseStatus }) => ({
        answer: found(
          answers.find(({ _id, memberId }) => _id === answerId && memberId === viewer.id),
        ),
        status: responseStatus === YES ? Needs_approval : Refused,
      }));
      for (const { answer, status } of decided)
        Object.assign(answer, { status, updatedAt: viewer.now });
      const offer = decided.find(({ status }) => status === Needs_approval);
      if (offer) takeOffer(shift, offer.answer, viewer);
      return showShift(shift, viewer);
    },
  ),
  handle(swapEndpoints.swap, { body: { eventId: 'string', withEventId: 'string' } }, (call) => {
    const { viewer } = call;
    const shift = findShift(viewer, call.body.eventId);
    const isOwn = shift.memberId === viewer.id;
    permit(isOwn ? SWAP_FINAL_CHOICE : APPROVE_SWAP_FINAL_CHOICE, shift, viewer);
    const { withEventId } = call.body;
    choose(
      shift,
      found(shift.request?.answers?.find(({ eventId }) => eventId === withEventId)),
      viewer,
    );
    return showShift(shift, viewer);
  }),
];
