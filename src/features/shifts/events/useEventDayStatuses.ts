import type { DateTime } from 'luxon';
import { staysFresh } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { GlobalFilters, WorkspaceScheduleView } from '@/session/company/Workspace';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { createPayload } from './createPayload';

/** The marks of the days in a calendar strip. */
export function useEventDayStatuses(
  from: DateTime | undefined,
  to: DateTime | undefined,
  globalFilters: GlobalFilters,
  scheduleView?: WorkspaceScheduleView,
) {
  const isReady = useWorkspaceContext(({ isSettled }) => isSettled);
  const { data } = useRead({
    ...eventsService.getDayStatuses.query(
      from,
      to,
      createPayload(globalFilters),
      scheduleView?.settings.nightShiftsDisplayedOn,
    ),
    enabled: isReady,
    whileFocused: true,
    ...staysFresh,
  });
  return { dayStatuses: data?.dayStatuses ?? {} };
}
