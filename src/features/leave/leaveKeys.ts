import type { QueryKey } from '@tanstack/react-query';
import { listKeys } from '@/features/shifts/events/eventKeys';

/** The lists of requests, those of the schedule among them. */
export const leaveRequestsKey = 'leave-requests';
export const timeBanksKey = 'member-time-banks';
export const eventsToReassignKey = 'events-to-reassign';

export const leaveRequestKey = (leaveRequestId: string): QueryKey => [
  'leave-request',
  leaveRequestId,
];

/** All that a new, changed or decided request makes out of date. */
export const keysOfLeave = (leaveRequestId?: string): QueryKey[] => [
  [leaveRequestsKey],
  ...(leaveRequestId ? [leaveRequestKey(leaveRequestId)] : []),
  [timeBanksKey],
  [eventsToReassignKey],
  ...listKeys,
];
