import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { sessionsOf } from '../sessions';
import { Viewer } from '../Viewer';
import type { Shift } from './Shift';

/**
 * The team's manager decides about the request of a shift, and approves most. Whoever of those who may is
 * signed in does that in the app.
 */
export function decideSoon(
  shift: Shift,
  { world, company, language }: Viewer,
  approve: (manager: Viewer) => void,
): void {
  const { request } = shift;
  world.later(20, () => {
    const isAwaited = request?.approvalState?.status === ApprovalStatus.NEEDS_APPROVAL;
    if (shift.request !== request || !isAwaited) return;
    const leaders = company.members
      .map((member) => new Viewer({ world, company, member, language }))
      .filter((one) => one.leads(shift.teamId));
    const manager = leaders.find(({ member }) => member.managedTeamIds?.includes(shift.teamId));
    const isBusy = leaders.some(({ member }) => sessionsOf(world).isSignedIn(member.accountId));
    if (!manager || isBusy) return;
    const { id, now } = manager;
    if (Math.random() < 0.8) approve(manager);
    else request.approvalState = { status: ApprovalStatus.REFUSED };
    Object.assign(shift, {
      requestApprovalAt: now,
      requestApprovalMemberId: id,
      updatedAt: now,
      updatedByMemberId: id,
    });
  });
}
