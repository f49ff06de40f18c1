import type { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import type { PickedPeriod } from './leavePeriod';
import type { TypedAmount } from './useLeaveToUse';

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
