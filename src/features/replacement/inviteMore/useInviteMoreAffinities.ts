/*
 * Turns a shift into the question of how well members fit it. Both invite tabs use it with their
 * own search text.
 */
import { useMemberAffinities } from '@/features/shifts/assign/useMemberAffinities';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { getShiftOptions } from '@/model/scheduling/invitation/getShiftOptions';

/**
 * An id that is missing gives an empty list instead of a list holding undefined.
 */
const listOf = (id: string | undefined) => (id ? [id] : []);

/** How well members fit a shift, whatever they have planned at that time. */
export function useInviteMoreAffinities(event: ScheduleEvent, search: string) {
  const { teamId, skillId, locationId } = event;
  // The keys written after the spread win over equal ones from the shift options.
  return useMemberAffinities(
    {
      ...getShiftOptions(event),
      eventId: event._id,
      minimumRating: event.settings?.subsMinRating,
      forTeamIds: listOf(teamId),
      forSkillIds: listOf(skillId),
      forLocationIds: listOf(locationId),
      includeNotAvailable: true,
      includeConflictingSchedule: true,
      includeExceedingMaxHours: false,
    },
    search,
  );
}
