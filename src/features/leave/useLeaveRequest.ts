import { useRead } from '@/http/useRead';
import { leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';
import { leaveRequestKey } from './leaveKeys';

export function useLeaveRequest(leaveRequestId: string) {
  const { data: leaveRequest, ...read } = useRead({
    queryKey: leaveRequestKey(leaveRequestId),
    queryFn: () => leaveRequestsService.get(leaveRequestId),
  });
  return { leaveRequest, read };
}
