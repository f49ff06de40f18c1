import type { QueryKey } from '@tanstack/react-query';
import { fillPath } from '@/http/endpoint';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';

/** The lists behind the dashboard's figures. */
export const eventsByStatsKey = 'events-by-stats';
/** The figures themselves. */
export const dashboardKey = 'dashboard';
/** The member's next shifts, with the clock. */
export const eventsToClockKey = 'events-to-clock';
/** All their own shifts. */
export const eventsPlanningKey = 'events-planning';
export const INVITATIONS_NEXT_SUBS = 'INVITATIONS_NEXT_SUBS';
/** The member's hours by pay period. */
export const timesheetKey = 'timesheetByPeriod';
export const dayStatusesKey = 'event-day-statuses';

/** The schedule of each company has its own. */
export const scheduleKey = (groupId: string): string =>
  `/${fillPath(eventEndpoints.getAll.path, { groupId })}`;

/** Wherever a shift may be listed or counted. */
export const listKeys = (groupId: string): QueryKey[] => [
  [eventsByStatsKey],
  [dashboardKey],
  [eventsToClockKey],
  [eventsPlanningKey],
  [dayStatusesKey],
  [timesheetKey],
  [scheduleKey(groupId)],
];

/** What a shift's own screens have read. */
export const keysOfDetail = (eventId: string): QueryKey[] => [
  ['event', eventId],
  ['event-actions', eventId],
  // Its hours in detail, and what they earn while it runs.
  ['clocking', eventId],
  ['clockingStatus', eventId],
  [INVITATIONS_NEXT_SUBS, eventId],
];

/** All that an action on a shift makes out of date. */
export const keysOfEvent = (eventId: string, groupId: string): QueryKey[] => [
  ...keysOfDetail(eventId),
  ...listKeys(groupId),
];
