import type { QueryKey } from '@tanstack/react-query';
import { listKeys } from '@/features/shifts/events/eventKeys';
import { keyOf } from '@/http/reading';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { leaveRequestEndpoints } from '@/model/scheduling/leave/endpoints';

/** All that a new, changed or decided request makes out of date. */
export const keysOfLeave = (leaveRequestId?: string): QueryKey[] => [
  // Those of the schedule among them.
  keyOf(leaveRequestEndpoints.getAll),
  ...(leaveRequestId ? [keyOf(leaveRequestEndpoints.get, leaveRequestId)] : []),
  keyOf(memberEndpoints.getTimeBanks),
  keyOf(eventEndpoints.getToReassign),
  ...listKeys,
];
