import type { QueryKey } from '@tanstack/react-query';
import { dashboardKeys } from '@/model/scheduling/dashboard/endpoints';
import { requestEndpoints } from './approval/endpoints';

export const availabilityKey = 'availability';
/** What waits for managers, and what they have decided. */
export const availabilityRequestsKey = requestEndpoints.getAvailability.path;
export const availabilityEventsKey = 'availability-events-to-reassign';

/** All that a new, changed, decided or deleted availability makes out of date. */
export const keysOfAvailability: readonly QueryKey[] = [
  [availabilityKey],
  [availabilityRequestsKey],
  [availabilityEventsKey],
  [['availabilities']],
  [['membersAvailabilities']],
  ...dashboardKeys,
];
