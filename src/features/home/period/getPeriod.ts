import type { DateTime } from 'luxon';
import { DaysFilterOptions } from '@/session/company/Workspace';

export type Period = { fromDate: DateTime; toDate: DateTime };

type Choice = {
  timeRange: DaysFilterOptions;
  customFromDate: DateTime;
  customToDate: DateTime;
  /** False after a restart: the range is not kept. */
  isCustomChosen: boolean;
};

/** The days that the dashboard looks at, ahead of now or back from it. */
export function getPeriod(now: DateTime, isPast: boolean, choice: Choice): Period {
  const isCustom = choice.timeRange === DaysFilterOptions.CUSTOM;
  if (isCustom && (choice.isCustomChosen || !isPast))
    return {
      fromDate: choice.customFromDate.startOf('day'),
      toDate: choice.customToDate.endOf('day'),
    };
  const days = isCustom ? DaysFilterOptions.MONTH : choice.timeRange;
  return isPast
    ? { fromDate: now.startOf('day').minus({ days }), toDate: now }
    : { fromDate: now, toDate: now.plus({ days }).endOf('day') };
}
