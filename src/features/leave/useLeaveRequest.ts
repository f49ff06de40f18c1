import { isNotFound } from '@/http/HttpError';
import { useRead } from '@/http/useRead';
import { leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';
import { leaveRequestKey } from './leaveKeys';

export function useLeaveRequest(leaveRequestId: string) {
  const { data, ...read } = useRead({
    queryKey: leaveRequestKey(leaveRequestId),
    queryFn: () => leaveRequestsService.get(leaveRequestId),
  });
  // What was taken back meanwhile cannot be decided on any more.
  return { leaveRequest: isNotFound(read.error) ? undefined : data, read };
}
