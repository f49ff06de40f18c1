import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { sessionsOf } from '../sessions';
import { Viewer } from '../Viewer';
import { tooLate } from './actionRules';
import { decideSoon } from './decideSoon';
import { requestOf } from './rights';
import type { Shift } from './Shift';
import { shiftsOf } from './shifts';
import { invite, unread } from './staffShift';

type Request = NonNullable<Shift['request']>;
type Answer = NonNullable<Request['answers']>[number];

const willing = [EventAnswerStatus.Needs_approval, EventAnswerStatus.Selected];

/** A colleague's shift that can still be had in exchange, by its id. */
function findOffered(eventId: string | undefined, viewer: Viewer): Shift | undefined {
  const shift = shiftsOf(viewer).find(({ _id }) => _id === eventId);
  const isFree = shift?.memberId && !shift.isCancelled && shift.startsAt > viewer.now;
  return isFree && !requestOf(shift) ? shift : undefined;
}

/** Unless a manager asks, one has to agree before the colleagues hear of it. */
export function requestSwap(
  shift: Shift,
  asked: Pick<Request, 'reason' | 'swapEventIds'>,
  viewer: Viewer,
): void {
  const memberId = shift.memberId ?? undefined;
  const request = { type: EventRequestType.Swap, memberId, ...asked };
  const ask = (manager: Viewer) =>
    askForSwap(shift, { ...request, approvalState: { status: ApprovalStatus.APPROVED } }, manager);
  if (viewer.leads(shift.teamId)) {
    ask(viewer);
    return;
  }
  shift.request = { ...request, approvalState: { status: ApprovalStatus.NEEDS_APPROVAL } };
  decideSoon(shift, viewer, ask);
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
    takeOffer,
  );
}

/** With a single offer there is nothing left to choose. */
export function takeOffer(shift: Shift, answer: Answer, viewer: Viewer): void {
  if (shift.request?.answers?.length === 1) choose(shift, answer, viewer);
  else chooseSoon(shift, answer, viewer);
}

/** Whoever has asked takes the first offer, but makes the choice in the app while signed in there. */
function chooseSoon(shift: Shift, answer: Answer, { world, company, language }: Viewer): void {
  const { request } = shift;
  const member = company.members.find(({ _id }) => _id === shift.memberId);
  world.later(20, () => {
    const isChosen = request?.answers?.some(({ status }) => status === EventAnswerStatus.Selected);
    if (!member || isChosen || shift.request !== request) return;
    if (sessionsOf(world).isSignedIn(member.accountId)) return;
    choose(shift, answer, new Viewer({ world, company, member, language }));
  });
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
    decideSoon(shift, viewer, (manager) => choose(shift, answer, manager));
    return;
  }
  const settled = {
    type: EventRequestType.Swap,
    acceptedAt: viewer.now,
    approvalState: { status: ApprovalStatus.APPROVED },
  };
  const [first, second] = [shift.memberId ?? undefined, answer.memberId];
  const stamp = { updatedAt: viewer.now, updatedByMemberId: viewer.id };
  const done = { ...unread, request: undefined, ...stamp };
  Object.assign(shift, done, {
    memberId: second,
    initialRequestInfo: { ...settled, memberId: first, answers: request.answers },
  });
  Object.assign(other, done, {
    memberId: first,
    initialRequestInfo: { ...settled, memberId: second },
  });
}
