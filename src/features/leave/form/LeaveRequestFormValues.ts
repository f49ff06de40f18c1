import type { LeaveRequest, LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { placeLeave } from '@/model/scheduling/leave/placeLeave';
import type { PickedPeriod } from './leavePeriod';
import { describeLeave, type TypedAmount } from './useLeaveToUse';

/** On these depends what the form offers and proposes. */
export type LeaveChoices = PickedPeriod & {
  managerId?: string;
  typeId?: string;
  typed?: TypedAmount;
  /** Given where the request can be approved at once. */
  approbation?: LeaveRequestApprobation;
  teamId?: string;
  skillId?: string;
  locationId?: string;
};

export type LeaveRequestFormValues = LeaveChoices & { reason: string };

/** The form of a request that the service knows. */
export function readLeave(
  leave: LeaveRequest,
  companyZone: string | undefined,
): LeaveRequestFormValues {
  const { memberId, typeId, fromAllDay, toAllDay, teamId, skillId, locationId } = leave;
  const { from: fromDate, to: toDate } = placeLeave(leave, companyZone);
  const period = { typeId, fromDate, toDate, fromAllDay, toAllDay };
  return {
    ...period,
    managerId: leave.assignedManagerId,
    typed: { amount: leave.hoursToWithdraw, about: describeLeave({ memberId, ...period }) },
    reason: leave.requestReason ?? '',
    teamId,
    skillId,
    locationId,
  };
}
