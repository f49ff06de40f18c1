import type { QueryKey } from '@tanstack/react-query';
import { keyOf } from '@/http/reading';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { dashboardKeys } from '@/model/scheduling/dashboard/endpoints';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { invitationEndpoints } from '@/model/scheduling/invitation/endpoints';
import { timesheetEndpoints } from '@/model/scheduling/timesheet/endpoints';

/** Wherever a shift may be listed or counted. */
export const listKeys: readonly QueryKey[] = [
  // The lists behind the dashboard's figures, whatever answers them.
  keyOf(eventEndpoints.getByStats),
  ...dashboardKeys,
  keyOf(clockingEndpoints.getEventsToClock),
  // The schedule, and the member's own shifts.
  keyOf(eventEndpoints.getAll),
  keyOf(eventEndpoints.getDayStatuses),
  keyOf(timesheetEndpoints.getGrouped),
  keyOf(memberEndpoints.getWorkingHours),
];

/** What a shift's own screens have read. */
export const keysOfDetail = (eventId: string): QueryKey[] => [
  keyOf(eventEndpoints.getById, eventId),
  keyOf(eventEndpoints.getActions, eventId),
  // Its hours in detail, and what they earn while it runs.
  keyOf(clockingEndpoints.get, eventId),
  keyOf(clockingEndpoints.getStatus, eventId),
  keyOf(invitationEndpoints.getNextSubstitutes, eventId),
];

/** All that an action on a shift makes out of date. */
export const keysOfEvent = (eventId: string): QueryKey[] => [...keysOfDetail(eventId), ...listKeys];
