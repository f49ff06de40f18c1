import { DateTime } from 'luxon';
import { useState } from 'react';
import { useReturn } from '@/http/useReturn';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { useDashboardContext } from './DashboardContext';
import { getPeriod, type Period } from './getPeriod';

/** The period of the dashboard, ahead of now or back from it. After a night now is another day. */
export function useDashboardUtils({ isPast = false } = {}): Period {
  const timeRange = useWorkspaceContext(({ dashboardView }) => dashboardView.timeRange);
  const custom = useDashboardContext();
  const [now, setNow] = useState(DateTime.local);
  useReturn(() => {
    const next = DateTime.local();
    if (!next.hasSame(now, 'day')) setNow(next);
  });
  return getPeriod(now, isPast, { timeRange, ...custom });
}
