/*
 * Reads the dashboard figures for leaders, for their past, and for employees through one shared
 * hook. `useDashboardUtils` supplies the range as a cache key and a request body, and each public
 * hook only picks the endpoint and renames the data.
 */
import { useEffect } from 'react';
import { staysFresh } from '@/http/queryClient';
import { type Read, useRead } from '@/http/useRead';
import { type Reading, reading } from '@/http/reading';
import { operation } from '@/http/service';
import {
  type DashboardQueryBody,
  dashboardEndpoints,
} from '@/model/scheduling/dashboard/endpoints';
import { LazyDashboardEventList } from '../countedEvents/LazyDashboardEventList';
import { useDashboardUtils } from '../scope/useDashboardUtils';

const getWholeData = operation(dashboardEndpoints.getData);
/**
 * The flag comes after the spread, so it holds whatever the body says.
 */
const getData = reading(dashboardEndpoints.getData, (body: DashboardQueryBody) =>
  getWholeData({ ...body, excludeIgnoredCandidates: true }),
);
const getPastData = operation(dashboardEndpoints.getPastData);
const getEmployeeData = operation(dashboardEndpoints.getEmployeeData);

function useFigures<Figures>(
  ask: Reading<[DashboardQueryBody], Figures>,
  isPast = false,
): Read<Figures> {
  const { key, getBody, isReady } = useDashboardUtils({ isPast });
  // The endpoint's key comes first, then that of the range, so each combination is cached on its
  // own.
  const read = useRead({
    queryKey: [...ask.key(), ...key],
    queryFn: () => ask(getBody()),
    enabled: isReady,
    whileFocused: true,
    ...staysFresh,
  });
  const hasFigures = !!read.data;
  useEffect(() => {
    if (hasFigures) void LazyDashboardEventList.prepare();
  }, [hasFigures]);
  // React Query does not call a disabled query loading. Without this, a range that is not ready
  // would look like an answer without data.
  return { ...read, isLoading: read.isLoading || !isReady };
}

/** What waits for those who lead. */
export function useDashboardData() {
  const read = useFigures(getData);
  return { dashboardData: read.data, read };
}

/** What went wrong in their teams. */
export function useDashboardPastData() {
  const read = useFigures(getPastData, true);
  return { dashboardPastData: read.data, read };
}

/** What waits for everybody else. */
export function useDashboardEmployeeData() {
  const read = useFigures(getEmployeeData);
  return { dashboardEmployeeData: read.data, read };
}
