import { endpoint, type } from '@/http/endpoint';
import type { Json } from '@/http/Json';
import type { TimesheetByPeriod } from './TimesheetByPeriod';
import { TimesheetPeriod } from './TimesheetPeriod';

export type GroupedTimesheetQuery = {
  /** The member in the path, alone. */
  forMemberIds: string[];
  fromDate: number;
  toDate: number;
  withInvites: boolean;
  forTimesheets: boolean;
  includeClockingDescriptions: boolean;
  locale: string;
};

export const timesheetEndpoints = {
  /** The oldest first. */
  getPeriods: endpoint('GET v1/groups/{groupId}/timesheets/periods', { answer: [TimesheetPeriod] }),
  /** `readTimesheet` turns the answer into records. */
  getGrouped: endpoint('POST v1/groups/{groupId}/events/timesheets/{memberId}/grouped/get', {
    body: type<GroupedTimesheetQuery>(),
    answer: type<Json<TimesheetByPeriod>>(),
  }),
};
