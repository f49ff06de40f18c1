import { keepPreviousData, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import type { Period } from '@/features/home/period/getPeriod';
import { useDashboardUtils } from '@/features/home/period/useDashboardUtils';
import { useRead } from '@/http/useRead';
import { operation } from '@/http/service';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { EventStats } from '@/model/scheduling/event/EventStats';
import { eventsRelationsMapper } from '@/model/scheduling/event/eventsRelationsMapper';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { LazyEventDetailScreen } from '../detail/LazyEventDetailScreen';
import { createPayload } from './createPayload';
import { eventsByStatsKey } from './eventKeys';

const getByStats = operation(eventEndpoints.getByStats);

/** Nobody approves a draft. */
const withoutDrafts = new Set([
  EventStats.EventAssignmentsToApprove,
  EventStats.MarketEventAssignmentsToApprove,
  EventStats.ShiftsToApprove,
  EventStats.ReplacementAndSwapRequestsToApprove,
]);

/** The shifts behind one figure of the dashboard, in its period unless another is given. */
export function useEventsByStats(stats: EventStats, period?: Period) {
  const ofDashboard = useDashboardUtils();
  const { fromDate, toDate } = period ?? ofDashboard;
  const filters = useWorkspaceContext(({ globalFilters }) => globalFilters);
  const settings = useWorkspaceContext(({ dashboardView }) => dashboardView.settings);
  const payload = createPayload(filters, settings);
  const read = useRead({
    queryKey: [eventsByStatsKey, stats, fromDate.toMillis(), toDate.toMillis(), payload],
    queryFn: async () => {
      const answer = await getByStats({
        stats,
        includeRelationships: true,
        includeInlineActions: true,
        fromDate: fromDate.toMillis(),
        toDate: toDate.toMillis(),
        ...payload,
        ...(withoutDrafts.has(stats) && { includeDrafts: false }),
      });
      return eventsRelationsMapper.mapEventsWithRelations(answer);
    },
    placeholderData: keepPreviousData,
    // Each action on a shift above would fetch them all, and the return once more.
    whileFocused: true,
  });
  useEffect(() => void LazyEventDetailScreen.prepare(), []);
  return { events: read.data, read, refreshEventByStats: read.refresh };
}

export function useRefreshEventByStats() {
  const client = useQueryClient();
  return () => client.invalidateQueries({ queryKey: [eventsByStatsKey] });
}
