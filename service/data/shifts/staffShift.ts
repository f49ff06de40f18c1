import { randomUUID } from 'node:crypto';
import type { Json } from '@/http/Json';
import type { Member } from '@/model/organisation/Member';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { type EventAnswer, EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { EventType } from '@/model/scheduling/event/EventType';
import { found } from '../../frame/Refusal';
import { createAffinities } from '../affinities';
import { separate } from '../perCompany';
import { sessionsOf } from '../sessions';
import { Viewer } from '../Viewer';
import { requestOf } from './rights';
import type { Shift } from './Shift';
import { shiftsOf } from './shifts';

/** How many are invited at a time. */
const PHASE = 5;

/** Whom the viewer would invite next: those of the team first. */
export function findSubstitutes({ _id: eventId, ...shift }: Shift, viewer: Viewer): Json<Member>[] {
  const { request, memberId } = shift;
  const { answers = [], excludedMemberIds = [] } = request ?? {};
  const known = new Set([
    viewer.id,
    memberId,
    ...excludedMemberIds,
    ...answers.map((answer) => answer.memberId),
  ]);
  return viewer.company.members
    .filter(({ _id }) => !known.has(_id))
    .map(createAffinities({ ...shift, eventId }, viewer))
    .filter(({ fitsAllWithFallbacks }) => fitsAllWithFallbacks)
    .sort((a, b) => Number(b.fitsAll) - Number(a.fitsAll))
    .map(({ member }) => member)
    .slice(0, PHASE);
}

/** Asks members who have not been asked yet, in a swap about a shift of theirs. */
export function invite(
  shift: Shift,
  invited: { memberId: string; eventId?: string }[],
  viewer: Viewer,
  onWilling = giveAtOnce,
): void {
  const request = (shift.request ??= { type: EventRequestType.OpenShift, openShiftCount: 1 });
  const { answers = [] } = request;
  const isNew = ({ memberId, eventId }: (typeof invited)[number]) =>
    !answers.some((answer) => answer.memberId === memberId && answer.eventId === eventId);
  const added = invited.filter(isNew).map((one) => ({
    _id: randomUUID(),
    ...one,
    status: EventAnswerStatus.Waiting,
    createdAt: viewer.now,
  }));
  request.answers = [...answers, ...added];
  for (const answer of added) hearFrom(shift, answer, viewer, onWilling);
}

type Answer = Json<EventAnswer>;

/** Unless a manager wants to choose, whoever comes first gets the shift. */
function giveAtOnce(shift: Shift, { memberId }: Answer, viewer: Viewer): void {
  if (shift.settings?.subsApproval === false) giveTo(shift, [memberId], viewer);
}

/**
 * Most people see an invitation soon, and answer it; hardly anybody leaves a colleague alone who wants to
 * swap. Whoever is signed in does that in the app.
 */
function hearFrom(
  shift: Shift,
  answer: Answer,
  { world, company, language }: Viewer,
  onWilling: typeof giveAtOnce,
): void {
  const member = found(company.members.find(({ _id }) => _id === answer.memberId));
  const isAwaited = () =>
    !!requestOf(shift)?.answers?.includes(answer) &&
    answer.status === EventAnswerStatus.Waiting &&
    !sessionsOf(world).isSignedIn(member.accountId);
  const after = (seconds: number, act: () => void) =>
    world.later(seconds * (1 + Math.random()), () => {
      if (isAwaited()) act();
    });

  after(8, () => {
    answer.inAppSeenAt = world.now();
    if (!answer.eventId && Math.random() < 0.3) return;
    after(8, () => {
      const isWilling = Math.random() < (answer.eventId ? 0.9 : 0.6);
      answer.status = isWilling ? EventAnswerStatus.Needs_approval : EventAnswerStatus.Refused;
      answer.updatedAt = world.now();
      if (isWilling) onWilling(shift, answer, new Viewer({ world, company, member, language }));
    });
  });
}

export function inviteNext(shift: Shift, viewer: Viewer): void {
  const members = findSubstitutes(shift, viewer);
  invite(
    shift,
    members.map(({ _id: memberId }) => ({ memberId })),
    viewer,
  );
}

/** Whoever gets a shift has neither seen it nor written the note of whoever had it. */
export const unread = { seenAt: undefined, employeeNote: undefined, employeeNoteAt: undefined };

/** Takes the member away and looks for another. */
export function openUp(shift: Shift, viewer: Viewer): void {
  const excludedMemberIds = shift.memberId ? [shift.memberId] : [];
  const request = { type: EventRequestType.OpenShift, openShiftCount: 1, excludedMemberIds };
  Object.assign(shift, unread, { memberId: undefined, request });
  if (!shift.isDraft) inviteNext(shift, viewer);
}

/**
 * Gives the shift to a member, and one like it to each further member. What else an open shift wanted
 * stays open as a shift of its own.
 */
export function giveTo(shift: Shift, [memberId = '', ...others]: string[], viewer: Viewer): void {
  const copy = (): Shift => ({ ...separate(shift), _id: randomUUID(), marketRequest: undefined });
  const { openShiftCount = 1 } = requestOf(shift) ?? {};
  const taken = [memberId, ...others];
  const copies = others.map((id) => settle(copy(), id, viewer));

  if (openShiftCount > taken.length) {
    const { request, ...rest } = copy();
    const answers = request?.answers?.filter((answer) => !taken.includes(answer.memberId));
    const type = EventRequestType.OpenShift;
    copies.push({
      ...rest,
      request: { ...request, type, answers, openShiftCount: openShiftCount - taken.length },
    });
  }
  shiftsOf(viewer).push(...copies);
  settle(shift, memberId, viewer);
}

/** Ends the search for a member, and keeps what is worth knowing of it. */
function settle(shift: Shift, memberId: string, { id, now }: Viewer): Shift {
  const request = requestOf(shift);
  if (request && request.type !== EventRequestType.Swap)
    shift.initialRequestInfo = {
      type: request.type,
      memberId: request.memberId,
      answers: request.answers?.map((answer) =>
        answer.memberId === memberId
          ? { ...answer, status: EventAnswerStatus.Accepted, updatedAt: now }
          : answer,
      ),
      acceptedAt: now,
      approvalState: { status: ApprovalStatus.APPROVED },
    };
  if (request?.type === EventRequestType.Replacement) shift.type = EventType.Replacement;
  const seenAt = memberId === id ? now : undefined;
  return Object.assign(shift, unread, { memberId, request: undefined, seenAt });
}
