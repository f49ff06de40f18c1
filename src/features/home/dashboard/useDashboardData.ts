import { useEffect } from 'react';
import { dashboardKey } from '@/features/shifts/events/eventKeys';
import { staysFresh } from '@/http/queryClient';
import { type Read, useRead } from '@/http/useRead';
import { operation } from '@/http/service';
import { LazyDashboardEventList } from '../countedEvents/LazyDashboardEventList';
import { useDashboardUtils } from '../scope/useDashboardUtils';
import { type DashboardQueryBody, dashboardEndpoints } from './endpoints';

const getData = operation(dashboardEndpoints.getData);
const getPastData = operation(dashboardEndpoints.getPastData);
const getEmployeeData = operation(dashboardEndpoints.getEmployeeData);

function useFigures<Figures>(
  name: string,
  ask: (body: DashboardQueryBody) => Promise<Figures>,
  isPast = false,
): Read<Figures> {
  const { key, getBody, isReady } = useDashboardUtils({ isPast });
  const read = useRead({
    queryKey: [dashboardKey, name, ...key],
    queryFn: () => ask(getBody()),
    enabled: isReady,
    whileFocused: true,
    ...staysFresh,
  });
  const hasFigures = !!read.data;
  useEffect(() => {
    if (hasFigures) void LazyDashboardEventList.prepare();
  }, [hasFigures]);
  return { ...read, isLoading: read.isLoading || !isReady };
}

/** What waits for those who lead. */
export function useDashboardData() {
  const read = useFigures('data', (body) => getData({ ...body, excludeIgnoredCandidates: true }));
  return { dashboardData: read.data, read };
}

/** What went wrong in their teams. */
export function useDashboardPastData() {
  const read = useFigures('past-data', getPastData, true);
  return { dashboardPastData: read.data, read };
}

/** What waits for everybody else. */
export function useDashboardEmployeeData() {
  const read = useFigures('employee-data', getEmployeeData);
  return { dashboardEmployeeData: read.data, read };
}
