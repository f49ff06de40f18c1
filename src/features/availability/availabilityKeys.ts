import type { QueryKey } from '@tanstack/react-query';
import { dashboardKey } from '@/features/shifts/events/eventKeys';

export const availabilityKey = 'availability';
export const availabilityEventsKey = 'availability-events-to-reassign';

/** All that a new, changed, decided or deleted availability makes out of date. */
export const keysOfAvailability: readonly QueryKey[] = [
  [availabilityKey],
  [availabilityEventsKey],
  [['availabilities']],
  [['membersAvailabilities']],
  [dashboardKey],
];
