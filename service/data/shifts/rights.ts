import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { Viewer } from '../Viewer';
import type { Shift } from './Shift';

/** What is asked about the shift, unless a manager has refused to. */
export const requestOf = ({ request }: Shift) =>
  request?.approvalState?.status === ApprovalStatus.REFUSED ? undefined : request;

export const answerOf = (shift: Shift, memberId: string) =>
  requestOf(shift)?.answers?.find((answer) => answer.memberId === memberId);

/** Whether the shift is any of the viewer's business: colleagues' work, and what is offered. */
export function mayView(shift: Shift, viewer: Viewer): boolean {
  if (viewer.leads(shift.teamId)) return true;
  if (shift.isDraft) return false;
  return (
    shift.memberId === viewer.id ||
    !!answerOf(shift, viewer.id) ||
    (!!shift.memberId && viewer.belongsTo(shift.teamId))
  );
}
