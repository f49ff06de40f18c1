import type { DateTime } from 'luxon';
import { useFailure } from '@/http/useFailure';
import { useRead } from '@/http/useRead';
import { useShowError } from '@/http/useShowError';
import { timesheetService } from './timesheetService';

/** The member's hours in a pay period: its row, its screen and those of its weeks share the answer. */
export function useTimesheetByPeriod(fromDate: DateTime, toDate: DateTime) {
  const showError = useShowError();
  const { data: timesheetByPeriod, ...read } = useRead({
    ...timesheetService.getGrouped.query(fromDate.toMillis(), toDate.toMillis()),
  });
  useFailure(read, (failure) => {
    if (!timesheetByPeriod) showError(failure);
  });
  return { timesheetByPeriod, read };
}
