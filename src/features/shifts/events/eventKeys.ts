import type { QueryKey } from '@tanstack/react-query';
import { fillPath } from '@/http/endpoint';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';

export const eventsByStatsKey = 'events-by-stats';
export const INVITATIONS_NEXT_SUBS = 'INVITATIONS_NEXT_SUBS';
export const dayStatusesKey = 'event-day-statuses';

/** The schedule of each company has its own. */
export const scheduleKey = (groupId: string): string =>
  `/${fillPath(eventEndpoints.getAll.path, { groupId })}`;

const ownKeys = (eventId: string): QueryKey[] => [
  ['event', eventId],
  ['event-actions', eventId],
  [INVITATIONS_NEXT_SUBS, eventId],
];

/** What an action on a shift makes out of date. */
export const keysOfEvent = (eventId: string): QueryKey[] => [
  ...ownKeys(eventId),
  [eventsByStatsKey],
];

/** The lists in which a shift may stand. */
export const listKeys = (groupId: string): QueryKey[] => [
  [eventsByStatsKey],
  [dayStatusesKey],
  [scheduleKey(groupId)],
];

/** The shift and every list in which it may stand. */
export const allKeysOfEvent = (eventId: string, groupId: string): QueryKey[] => [
  ...ownKeys(eventId),
  ...listKeys(groupId),
];
