import { keepPreviousData } from '@tanstack/react-query';
import type { DateTime } from 'luxon';
import { keyOf } from '@/http/reading';
import { staysFresh } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { operation } from '@/http/service';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { EventStats } from '@/model/scheduling/event/EventStats';
import { eventsRelationsMapper } from '@/model/scheduling/event/eventsRelationsMapper';
import { useDashboardUtils } from '../scope/useDashboardUtils';

const getByStats = operation(eventEndpoints.getByStats);
const getByStatsPast = operation(eventEndpoints.getByStatsPast);
const getMissingQualifications = operation(eventEndpoints.getMissingQualifications);

/** What went wrong, so their lists look back. */
const pastStats = new Set([
  EventStats.UncompletedTasks,
  EventStats.ClockingIssues,
  EventStats.ClockingIssuesV2,
]);
export const isPastStats = (stats: EventStats): boolean => pastStats.has(stats);

/** Nobody approves a draft. */
const withoutDrafts = new Set([
  EventStats.EventAssignmentsToApprove,
  EventStats.MarketEventAssignmentsToApprove,
  EventStats.ShiftsToApprove,
  EventStats.ReplacementAndSwapRequestsToApprove,
]);

function ask(stats: EventStats, body: { fromDate: number; toDate: number }) {
  if (stats === EventStats.MissingQualification)
    return getMissingQualifications({ stats, ...body });
  const asked = { stats, includeRelationships: true, includeInlineActions: true, ...body };
  if (isPastStats(stats)) return getByStatsPast(asked);
  return getByStats(withoutDrafts.has(stats) ? { ...asked, includeDrafts: false } : asked);
}

/** The shifts behind one figure of the dashboard, in its period, or as far as another day. */
export function useEventsByStats(stats: EventStats, farDay?: DateTime) {
  const { fromDate, toDate, key, getBody, isReady } = useDashboardUtils({
    isPast: isPastStats(stats),
    farDay,
  });
  const read = useRead({
    queryKey: keyOf(eventEndpoints.getByStats, stats, ...key),
    queryFn: async () => eventsRelationsMapper.mapEventsWithRelations(await ask(stats, getBody())),
    enabled: isReady,
    placeholderData: keepPreviousData,
    // Each action on a shift above would fetch them all, and the return once more.
    whileFocused: true,
    ...staysFresh,
  });
  return { events: read.data, fromDate, toDate, read, refreshEventByStats: read.refresh };
}
