import type { DateTime } from 'luxon';
import { createPayload } from '@/features/shifts/events/createPayload';
import { staysFresh } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { leaveRequestEndpoints } from '@/model/scheduling/leave/endpoints';
import { leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';
import type { GlobalFilters } from '@/session/company/Workspace';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';

/** Who is off or wants to be, between two moments. */
export function useScheduleLeaveRequests(
  from: DateTime,
  to: DateTime,
  globalFilters: GlobalFilters,
) {
  const isReady = useWorkspaceContext(({ isSettled }) => isSettled);
  const { data, isLoading, refresh } = useRead({
    queryKey: keyOf(leaveRequestEndpoints.getAll, from.toMillis(), to.toMillis(), globalFilters),
    queryFn: () => leaveRequestsService.getAllSchedule(from, to, createPayload(globalFilters)),
    enabled: isReady,
    whileFocused: true,
    ...staysFresh,
  });
  return {
    leaveRequests: data?.data ?? [],
    isMissing: !data,
    isLoading,
    refreshLeaveRequests: refresh,
  };
}
