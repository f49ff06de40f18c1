import type { DateTime } from 'luxon';
import { DaysFilterOptions } from '@/session/company/Workspace';
import type { CustomRange } from './DashboardContext';

type Period = { fromDate: DateTime; toDate: DateTime };

type Choice = CustomRange & {
  timeRange: DaysFilterOptions;
  /** A day that the period has to reach, ahead of now or back from it. */
  farDay?: DateTime;
};

/** The days that the dashboard looks at, ahead of now or back from it. */
export function getPeriod(
  now: DateTime,
  isPast: boolean,
  { timeRange, customFromDate, customToDate, farDay }: Choice,
): Period {
  const isCustom = timeRange === DaysFilterOptions.CUSTOM;
  if (isCustom && (customFromDate || !isPast))
    return {
      fromDate: (customFromDate ?? now).startOf('day'),
      toDate: (customToDate ?? now.plus({ months: 1 })).endOf('day'),
    };
  const days = isCustom ? DaysFilterOptions.MONTH : timeRange;
  return isPast
    ? { fromDate: (farDay ?? now.minus({ days })).startOf('day'), toDate: now }
    : { fromDate: now, toDate: (farDay ?? now.plus({ days })).endOf('day') };
}
