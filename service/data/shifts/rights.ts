import type { Viewer } from '../Viewer';
import type { Shift } from './Shift';

export const answerOf = (shift: Shift, memberId: string) =>
  shift.request?.answers?.find((answer) => answer.memberId === memberId);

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
