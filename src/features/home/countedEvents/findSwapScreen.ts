import type { Member } from '@/model/organisation/Member';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { MainNavigatorRoute } from '@/routes/main';

const { EventDetail, SwapRequest, SwapRequestApprove, SwapRequestFinalChoice } = MainNavigatorRoute;

/** Where the member has something to do about a swap: answer it, approve it or choose among the offers. */
export function findSwapScreen({ request }: ScheduleEvent, member: Member) {
  if (!request?.isSwap) return EventDetail;
  const waits = request.approvalState?.status === ApprovalStatus.NEEDS_APPROVAL;
  if (waits && member.isEmployee) return EventDetail;
  if (request.getAnswerForMemberId(member._id)) return SwapRequest;
  if (waits) return SwapRequestApprove;
  const mayChoose =
    request.memberId === member._id && request.answers?.some((answer) => answer.needsApproval);
  return mayChoose ? SwapRequestFinalChoice : EventDetail;
}
