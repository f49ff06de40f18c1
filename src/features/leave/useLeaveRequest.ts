import { isNotFound } from '@/http/HttpError';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { leaveRequestEndpoints } from '@/model/scheduling/leave/endpoints';
import { leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';

export function useLeaveRequest(leaveRequestId: string) {
  const { data, ...read } = useRead({
    queryKey: keyOf(leaveRequestEndpoints.get, leaveRequestId),
    queryFn: () => leaveRequestsService.get(leaveRequestId),
  });
  // What was taken back meanwhile cannot be decided on any more.
  return { leaveRequest: isNotFound(read.error) ? undefined : data, read };
}
