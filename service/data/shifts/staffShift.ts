import { randomUUID } from 'node:crypto';
import type { Json } from '@/http/Json';
import type { Member } from '@/model/organisation/Member';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { EventType } from '@/model/scheduling/event/EventType';
import { createAffinities } from '../affinities';
import { separate } from '../perCompany';
import type { Viewer } from '../Viewer';
import { requestOf } from './rights';
import type { Shift } from './Shift';
import { shiftsOf } from './shifts';

/** How many are invited at a time. */
const PHASE = 5;

/** Who would be invited next. */
export function findSubstitutes({ _id: eventId, ...shift }: Shift, viewer: Viewer): Json<Member>[] {
  const { request, memberId } = shift;
  const known = new Set([memberId, ...(request?.answers ?? []).map((answer) => answer.memberId)]);
  return viewer.company.members
    .filter(({ _id }) => !known.has(_id))
    .map(createAffinities({ ...shift, eventId }, viewer))
    .filter(({ fitsAll }) => fitsAll)
    .map(({ member }) => member)
    .slice(0, PHASE);
}

/** Asks members to take the shift. */
export function invite(shift: Shift, memberIds: string[], { now }: Viewer): void {
  const request = (shift.request ??= { type: EventRequestType.OpenShift, openShiftCount: 1 });
  request.answers = [
    ...(request.answers ?? []),
    ...memberIds.map((memberId) => ({
      _id: randomUUID(),
      memberId,
      status: EventAnswerStatus.Waiting,
      createdAt: now,
    })),
  ];
}

export const inviteNext = (shift: Shift, viewer: Viewer): void =>
  invite(
    shift,
    findSubstitutes(shift, viewer).map(({ _id }) => _id),
    viewer,
  );

/** Takes the member away and looks for another. */
export function openUp(shift: Shift, viewer: Viewer): void {
  const request = { type: EventRequestType.OpenShift, openShiftCount: 1 };
  Object.assign(shift, { memberId: undefined, request, seenAt: undefined });
  if (!shift.isDraft) inviteNext(shift, viewer);
}

/**
 * Gives the shift to a member, and one like it to each further member. What else an open shift wanted
 * stays open as a shift of its own.
 */
export function giveTo(shift: Shift, memberIds: string[], viewer: Viewer): void {
  const { openShiftCount = 1, answers = [] } = requestOf(shift) ?? {};
  const copy = (): Shift => ({ ...separate(shift), _id: randomUUID(), marketRequest: undefined });
  const [memberId = '', ...others] = memberIds;

  if (openShiftCount > memberIds.length) {
    const rest = copy();
    rest.request = Object.assign(rest.request ?? {}, {
      type: EventRequestType.OpenShift,
      openShiftCount: openShiftCount - memberIds.length,
      answers: answers.filter((answer) => !memberIds.includes(answer.memberId)),
    });
    shiftsOf(viewer).push(rest);
  }
  for (const id of others) {
    const another = copy();
    closeRequest(another, id, viewer);
    shiftsOf(viewer).push(another);
  }
  closeRequest(shift, memberId, viewer);
}

function closeRequest(shift: Shift, memberId: string, { id, now }: Viewer): void {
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
  Object.assign(shift, { memberId, request: undefined, seenAt });
}
