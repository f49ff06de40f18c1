import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { useCurrentGroup, useIsPlanner } from '@/model/account/SessionContext';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { LeaveRequest } from '@/model/scheduling/leave/LeaveRequest';
import { placeLeave } from '@/model/scheduling/leave/placeLeave';
import { chooseForShifts } from './chooseForShifts';

/** The shifts that lose their member with a leave: for those who plan shifts. */
export function useEventsToReassign(leaveRequest: LeaveRequest, isExpected: boolean) {
  const { timeZone } = useCurrentGroup() ?? {};
  const isPlanner = useIsPlanner();
  const { memberId } = leaveRequest;
  const { from, to } = placeLeave(leaveRequest, timeZone);
  const load = () => eventsService.getToReassign(memberId, from, to);
  const { data } = useRead({
    queryKey: keyOf(eventEndpoints.getToReassign, memberId, from.toMillis(), to.toMillis()),
    queryFn: load,
    enabled: isPlanner && isExpected,
  });
  return {
    eventsToReassign: data?.events ?? [],
    /** What is to be done with them as they are now; others than planners reassign nothing. */
    loadChoices: async () =>
      isPlanner ? chooseForShifts(await load(), leaveRequest.type?.defaultReassignOption) : [],
  };
}
