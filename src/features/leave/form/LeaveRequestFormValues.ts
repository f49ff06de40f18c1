import type { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import type { PickedPeriod } from './leavePeriod';
import type { TypedAmount } from './useLeaveToUse';

export type LeaveRequestFormValues = PickedPeriod & {
  managerId?: string;
  typeId?: string;
  typed?: TypedAmount;
  reason: string;
  /** Given where the request can be approved at once. */
  approbation?: LeaveRequestApprobation;
  teamId?: string;
  skillId?: string;
  locationId?: string;
};
