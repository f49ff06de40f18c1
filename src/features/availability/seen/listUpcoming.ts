import type { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { NUMBER_OF_MILLISECONDS_PER_DAY as DAY } from '@/model/time/units';

/** How long somebody is told that a change which should have begun was refused. */
const NEWS = 30 * DAY;

/**
 * The weekly availabilities that are still to come, earliest first. One that began while it waited for a
 * manager, or was refused, is in force nowhere: it belongs to them.
 */
export const listUpcoming = (
  weeklies: readonly WeekDayAvailabilityWithRelations[],
  now: number,
): WeekDayAvailabilityWithRelations[] =>
  weeklies
    .filter(({ fromDate, toDate, approval, isPending, createdAt }) => {
      if ((fromDate ?? 0) > now) return true;
      if ((toDate ?? Infinity) <= now) return false;
      const isRefused = approval?.status === ApprovalStatus.REFUSED;
      return isPending || (isRefused && (approval.updatedAt ?? createdAt) > now - NEWS);
    })
    .sort((a, b) => (a.fromDate ?? 0) - (b.fromDate ?? 0));
