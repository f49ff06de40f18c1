import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import type { Viewer } from '../Viewer';
import { tooLate } from './actionRules';
import { requestOf } from './rights';
import type { Shift } from './Shift';
import { shiftsOf } from './shifts';
import { invite } from './staffShift';

type Request = NonNullable<Shift['request']>;
type Answer = NonNullable<Request['answers']>[number];

const willing = [EventAnswerStatus.Needs_approval, EventAnswerStatus.Selected];

/** A colleague's shift that can still be had in exchange, by its id. */
function findOffered(eventId: string | undefined, viewer: Viewer): Shift | undefined {
  const shift = shiftsOf(viewer).find(({ _id }) => _id === eventId);
  const isFree = shift?.memberId && !shift.isCancelled && shift.startsAt > viewer.now;
  return isFree && !requestOf(shift) ? shift : undefined;
}

/** Asks those who have the shifts that somebody would work instead. */
export function askForSwap(shift: Shift, request: Request, viewer: Viewer): void {
  const { swapEventIds = [], ...asked } = request;
  const offered = swapEventIds.flatMap((id) => findOffered(id, viewer) ?? []);
  if (!offered.length) throw tooLate(shift, viewer);
  shift.request = asked;
  invite(
    shift,
    offered.map(({ _id: eventId, memberId }) => ({ memberId: memberId ?? '', eventId })),
    viewer,
  );
}

/** Settles on one of the offered shifts. Unless a manager has to agree, each works the other's now. */
export function choose(shift: Shift, answer: Answer, viewer: Viewer): void {
  const { request, settings, teamId } = shift;
  const other = findOffered(answer.eventId, viewer);
  const isWilling = willing.includes(answer.status) && other?.memberId === answer.memberId;
  if (!request || !isWilling) throw tooLate(other ?? shift, viewer);
  Object.assign(answer, { status: EventAnswerStatus.Selected, updatedAt: viewer.now });
  if (settings?.subsApproval !== false && !viewer.leads(teamId)) {
    request.approvalState = { status: ApprovalStatus.NEEDS_APPROVAL };
    return;
  }
  const settled = {
    type: EventRequestType.Swap,
    acceptedAt: viewer.now,
    approvalState: { status: ApprovalStatus.APPROVED },
  };
  const [first, second] = [shift.memberId ?? undefined, answer.memberId];
  const stamp = { updatedAt: viewer.now, updatedByMemberId: viewer.id };
  const done = { request: undefined, seenAt: undefined, ...stamp };
  Object.assign(shift, done, {
    memberId: second,
    initialRequestInfo: { ...settled, memberId: first, answers: request.answers },
  });
  Object.assign(other, done, {
    memberId: first,
    initialRequestInfo: { ...settled, memberId: second },
  });
}
