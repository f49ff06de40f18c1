import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { leaveRequestsService } from './leaveRequestsService';

/** The kinds of leave that a member may take; nothing is asked without one. */
export function useLeaveRequestTypes(memberId?: string) {
  const read = useRead({
    ...leaveRequestsService.getTypes.query(memberId),
    enabled: !!memberId,
    ...seldomChanges,
  });
  return { ...read, leaveRequestTypes: read.data ?? [] };
}
