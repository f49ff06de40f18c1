import type { Json } from '@/http/Json';
import type { NotificationIcon } from '@/model/organisation/NotificationLevel';
import type { ChatRoom } from '@/model/scheduling/chat/ChatRoom';

class WithAnnouncements {
  announcements?: number;
  newAnnouncements?: number;
  /** The latest one. */
  announcement?: Json<ChatRoom>;
}

/** What waits for those who lead. `…NL` is how urgent it is: the colour of its dot, or 0. */
export class DashboardData extends WithAnnouncements {
  unfilledShifts?: number;
  unfilledShiftsNL?: number;
  draftUnfilledShifts?: number;
  replacementRequests?: number;
  replacementRequestsNL?: number;
  draftReplacementRequests?: number;
  swapRequests?: number;
  swapRequestsNL?: number;
  draftSwapRequests?: number;
  replacementRequestsToApprove?: number;
  replacementRequestsToApproveNL?: number;
  swapRequestsToApprove?: number;
  swapRequestsToApproveNL?: number;
  eventAssignmentsToApprove?: number;
  eventAssignmentsToApproveNL?: number;
  marketEventAssignmentsToApprove?: number;
  marketEventAssignmentsToApproveNL?: number;
  vacationRequests?: number;
  vacationRequestsNL?: number;
  availabilityRequests?: number;
  availabilityRequestsNL?: number;
  eventsRecExpireSoon?: number;
  eventsRecExpireSoonNL?: number;
  draftEventsRecExpireSoon?: number;
  shiftsToApprove?: number;
  shiftsToApproveNL?: number;
  standbyShifts?: number;
  standbyShiftsNL?: number;
  draftStandbyShifts?: number;
  shiftsWithMissingQualifications?: number;
  draftMissingQualifications?: number;
  newCandidates?: number;

  getRequestsCount(): number {
    return sum(this.replacementRequests, this.swapRequests);
  }

  getDraftRequestsCount(): number {
    return sum(this.draftReplacementRequests, this.draftSwapRequests);
  }

  getRequestsNotificationLevel(): number {
    return larger(this.replacementRequestsNL, this.swapRequestsNL);
  }

  getRequestsToApproveCount(): number {
    return sum(this.replacementRequestsToApprove, this.swapRequestsToApprove);
  }

  getRequestsToApproveNotificationLevel(): number {
    return larger(this.replacementRequestsToApproveNL, this.swapRequestsToApproveNL);
  }
}

const sum = (one = 0, other = 0) => one + other;
/** Levels are compared as the colours that they are. */
const larger = (one = 0, other = 0) => Math.max(one, other);

/** What waits for somebody who leads nobody. */
export class DashboardEmployeeData extends WithAnnouncements {
  openShiftInvitations?: number;
  newOpenShiftInvitations?: number;
  replacementRequests?: number;
  swapRequests?: number;
  swapRequestsIcon?: NotificationIcon;
  swapRequestsNL?: number;
  replacementInvitations?: number;
  newReplacementInvitations?: number;
  swapInvitations?: number;
  newSwapInvitations?: number;
  vacationRequests?: number;
  thisWeekWorkingHours?: number;
  nextWeekWorkingHours?: number;

  get requests(): number {
    return sum(this.replacementRequests, this.swapRequests);
  }
}

/** What went wrong. */
export type PastDashboardData = {
  incompleteTaskShifts?: number;
  irregularClockingShifts?: number;
  irregularClockingShiftsNL?: number;
  absentShifts?: number;
  absentShiftsNL?: number;
};
