import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { EventAnswerResponse, EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { invitationEndpoints } from '@/model/scheduling/invitation/endpoints';
import { codeToAssign } from '../data/shifts/actionRules';
import type { Shift } from '../data/shifts/Shift';
import { showShift } from '../data/shifts/showShifts';
import { giveTo, invite, inviteNext } from '../data/shifts/staffShift';
import { choose } from '../data/shifts/swapShifts';
import type { Viewer } from '../data/Viewer';
import { oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import { found } from '../frame/Refusal';
import { changeShifts, findShifts, requireMembers } from './changeShifts';
import { scopeFields } from './shiftFields';
import { shiftIn } from './shifts';

const {
  ANSWER_NO,
  ANSWER_YES,
  ANSWER_YES_AS_MANAGER,
  CREATE_INVITATIONS,
  DISMISS_REQUEST,
  INVITE_NEXT,
  SWAP_FINAL_CHOICE,
} = EventActionCode;
const { Maybe, No, Yes } = EventAnswerResponse;

const statuses = {
  [No]: EventAnswerStatus.Refused,
  [Yes]: EventAnswerStatus.Needs_approval,
  [Maybe]: EventAnswerStatus.Maybe,
};

const answersOf = ({ request }: Shift) => request?.answers ?? [];
const answerIn = (shift: Shift, answerId: string) =>
  found(answersOf(shift).find(({ _id }) => _id === answerId));

/** What somebody does who answers for himself or herself, or decides for another. */
function codeOf(shift: Shift, memberId: string, response: EventAnswerResponse, viewer: Viewer) {
  const isYes = response === Yes;
  if (memberId === viewer.id)
    return response === No
      ? ANSWER_NO
      : viewer.leads(shift.teamId)
        ? ANSWER_YES_AS_MANAGER
        : ANSWER_YES;
  if (shift.request?.type === EventRequestType.Swap)
    return shift.memberId === viewer.id ? SWAP_FINAL_CHOICE : DISMISS_REQUEST;
  return isYes ? codeToAssign(shift) : CREATE_INVITATIONS;
}

/** Asking people to take a shift, and what they say. */
export const invitations = [
  handle(
    invitationEndpoints.invite,
    { body: { memberIds: ['string'], ...scopeFields } },
    (call) => {
      const { memberIds, ...scope } = call.body;
      requireMembers(call.company, memberIds);
      const invited = memberIds.map((memberId) => ({ memberId }));
      changeShifts(
        call,
        CREATE_INVITATIONS,
        (shift, viewer) => invite(shift, invited, viewer),
        scope,
      );
    },
  ),
  handle(invitationEndpoints.inviteNext, (call) => {
    changeShifts(call, INVITE_NEXT, inviteNext);
  }),
  handle(invitationEndpoints.resend, (call) => {
    const { shift, viewer } = findShifts(call, CREATE_INVITATIONS);
    answerIn(shift, call.params.answerId).resentAt = viewer.now;
  }),
  handle(invitationEndpoints.withdraw, (call) => {
    const { shift } = findShifts(call, CREATE_INVITATIONS);
    const withdrawn = answerIn(shift, call.params.answerId);
    if (shift.request)
      shift.request.answers = answersOf(shift).filter((answer) => answer !== withdrawn);
  }),

  handle(
    invitationEndpoints.answer,
    {
      body: {
        eventId: 'string',
        answerId: 'string',
        responseStatus: oneOf(No, Yes, Maybe),
        'note?': 'string',
        ...scopeFields,
      },
    },
    (call) => {
      const { answerId, responseStatus, note, eventId: _eventId, ...scope } = call.body;
      const { viewer } = call;
      const asked = shiftIn(call);
      const meant = answersOf(asked).find(({ _id }) => _id === answerId);
      const memberId = meant?.memberId ?? viewer.id;
      const code = codeOf(asked, memberId, responseStatus, viewer);

      for (const shift of findShifts(call, code, scope).shifts) {
        const answer =
          shift === asked && meant
            ? meant
            : answersOf(shift).find((one) => one.memberId === memberId);
        if (!answer) continue;
        const isTaken = code !== ANSWER_YES || shift.settings?.subsApproval === false;
        if (memberId !== viewer.id)
          Object.assign(shift, { updatedAt: viewer.now, updatedByMemberId: viewer.id });
        const isSwap = shift.request?.type === EventRequestType.Swap;
        Object.assign(answer, { note: note ?? answer.note, updatedAt: viewer.now });
        if (responseStatus !== Yes || !isTaken) answer.status = statuses[responseStatus];
        else if (isSwap) choose(shift, answer, viewer);
        else giveTo(shift, [memberId], viewer);
      }
      return showShift(asked, viewer);
    },
  ),
];
