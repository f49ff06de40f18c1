import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { Refusal } from '../../frame/Refusal';
import { sessionsOf } from '../sessions';
import { Viewer } from '../Viewer';
import type { Shift } from './Shift';
import { giveTo, inviteNext } from './staffShift';

type Replacement = {
  reason?: string;
  withMemberId?: string;
  settings?: { invitationRuleId?: string | null; subsApproval?: boolean };
  premiums?: Shift['premiums'];
};

const requestBy = (shift: Shift, reason: string | undefined, status: ApprovalStatus) => ({
  type: EventRequestType.Replacement,
  memberId: shift.memberId ?? undefined,
  reason,
  answers: [],
  approvalState: { status },
});

export function requestReplacement(shift: Shift, reason: string, viewer: Viewer): void {
  const request = requestBy(shift, reason, ApprovalStatus.NEEDS_APPROVAL);
  shift.request = request;
  viewer.world.later(20, () => {
    const isAwaited = request.approvalState.status === ApprovalStatus.NEEDS_APPROVAL;
    if (shift.request === request && isAwaited) decide(shift, viewer);
  });
}

/** The team's manager approves most requests. Whoever of those who may is signed in does that in the app. */
function decide(shift: Shift, { world, company, language }: Viewer): void {
  const leaders = company.members
    .map((member) => new Viewer({ world, company, member, language }))
    .filter((one) => one.leads(shift.teamId));
  const manager = leaders.find(({ member }) => member.managedTeamIds?.includes(shift.teamId));
  const isBusy = leaders.some(({ member }) => sessionsOf(world).isSignedIn(member.accountId));
  if (!manager || isBusy) return;
  const { id, now } = manager;
  if (Math.random() < 0.8) startReplacement(shift, {}, manager);
  else if (shift.request) shift.request.approvalState = { status: ApprovalStatus.REFUSED };
  Object.assign(shift, {
    requestApprovalAt: now,
    requestApprovalMemberId: id,
    updatedAt: now,
    updatedByMemberId: id,
  });
}

/** Looks for somebody who takes over, unless somebody is already found. */
export function startReplacement(
  shift: Shift,
  { reason = shift.request?.reason, withMemberId, settings, premiums }: Replacement,
  viewer: Viewer,
): void {
  if (withMemberId && withMemberId === shift.memberId)
    throw new Refusal(400, {
      en: 'This employee already has the shift.',
      fr: 'Cet employé a déjà ce quart.',
      es: 'Este empleado ya tiene el turno.',
    });
  shift.request = requestBy(shift, reason, ApprovalStatus.APPROVED);
  if (settings) {
    const invitationRuleId = settings.invitationRuleId ?? undefined;
    shift.settings = { ...shift.settings, ...settings, invitationRuleId };
  }
  shift.premiums = premiums ?? shift.premiums;
  if (withMemberId) giveTo(shift, [withMemberId], viewer);
  else inviteNext(shift, viewer);
}
