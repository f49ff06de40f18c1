import type { QueryKey } from '@tanstack/react-query';
import { keyOf } from '@/http/reading';
import {
  availabilityEndpoints,
  memberAvailabilityEndpoints,
} from '@/model/scheduling/availability/endpoints';
import { dashboardKeys } from '@/model/scheduling/dashboard/endpoints';
import { requestEndpoints } from './approval/endpoints';

/** What tells of many availabilities, or of what follows from them. */
export const availabilityListKeys: readonly QueryKey[] = [
  // What waits for managers, and what they have decided.
  keyOf(requestEndpoints.getAvailability),
  keyOf(availabilityEndpoints.getBanner),
  keyOf(availabilityEndpoints.getScheduleAvailabilities),
  keyOf(availabilityEndpoints.getWeekDays),
  keyOf(availabilityEndpoints.getWeekDayAvailabilityImpacted),
  keyOf(availabilityEndpoints.getDates),
  keyOf(availabilityEndpoints.getDateAvailabilityImpacted),
  keyOf(memberAvailabilityEndpoints.getWeekDays),
  ...dashboardKeys,
];

/** All that a new, changed or decided availability makes out of date. */
export const keysOfAvailability: readonly QueryKey[] = [
  keyOf(availabilityEndpoints.getDateAvailability),
  keyOf(availabilityEndpoints.getWeekDayAvailability),
  ...availabilityListKeys,
];
