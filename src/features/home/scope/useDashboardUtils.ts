import type { DateTime } from 'luxon';
import { createPayload } from '@/features/shifts/events/createPayload';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { useToday } from '@/ui/useNow';
import { useDashboardContext } from './DashboardContext';
import { getPeriod } from './getPeriod';

interface Options {
  /** Looks back from now, not ahead. */
  isPast?: boolean;
  /** A day that the period has to reach, beyond what was chosen. */
  farDay?: DateTime;
}

/**
 * What the dashboard's figures and the lists behind them ask for: their days, and the filters. Answers are
 * kept under `key`, which knows only days, so that one that comes back finds the last; `getBody` takes the
 * present moment anew for each request. Until it `isReady`, the filters are still on their way.
 */
export function useDashboardUtils({ isPast = false, farDay }: Options = {}) {
  const timeRange = useWorkspaceContext(({ dashboardView }) => dashboardView.timeRange);
  const settings = useWorkspaceContext(({ dashboardView }) => dashboardView.settings);
  const isReady = useWorkspaceContext(({ isSettled }) => isSettled);
  const filters = useWorkspaceContext(({ globalFilters }) => globalFilters);
  const { customFromDate, customToDate } = useDashboardContext();
  const member = useCurrentMember();
  const today = useToday();
  const readTime = useCompanyTime();

  const getPeriodAt = (now: DateTime) =>
    getPeriod(now, isPast, { timeRange, customFromDate, customToDate, farDay });
  const { fromDate, toDate } = getPeriodAt(today);
  // Another role has left behind what this one can no longer switch off.
  const payload = createPayload(filters, {
    showDrafts: settings.showDrafts && !!(member?.isAdmin || member?.isManager),
    hideDeclinedShifts: settings.hideDeclinedShifts && !!member?.isEmployee,
  });
  return {
    fromDate,
    toDate,
    isReady,
    key: [fromDate.toISODate(), toDate.toISODate(), payload],
    getBody() {
      const period = getPeriodAt(readTime(Date.now()));
      return {
        fromDate: period.fromDate.toMillis(),
        toDate: period.toDate.toMillis(),
        ...payload,
      };
    },
  };
}
