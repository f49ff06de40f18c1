import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';

type Editor = {
  memberId?: string;
  /** Whether the editor may change the hours of everybody in the team. */
  isManager: boolean;
  /** The teams in which a manager approves what employees enter. */
  approvalTeamIds?: readonly string[];
};

/** Whether somebody may correct the hours of a shift. */
export function canEditTimeEntry(
  event: ScheduleEvent,
  { memberId, isManager, approvalTeamIds = [] }: Editor,
): boolean {
  if (event.isClockingLocked) return false;
  if (isManager) return true;
  if (!memberId || event.memberId !== memberId || event.fromPunch) return false;
  const isOpen =
    !event.isClockingValidated || (event.fromTimeEntry && !approvalTeamIds.includes(event.teamId));
  return !!isOpen && (!event.isClockingEnabled || event.createdByMemberId === memberId);
}
