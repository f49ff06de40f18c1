import type { CreateEventRequest } from '@/model/scheduling/event/eventRequests';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { readInstant } from '@/model/time/instants';

/** The shifts that look as if the member had created them with this request; of a series the first. */
export async function findShiftsLike(
  request: CreateEventRequest,
  createdByMemberId: string | undefined,
): Promise<ScheduleEventWithRelations[]> {
  const { startsAt, endsAt, timeZone, teamId = '', skillId, note, memberIds } = request;
  const day = readInstant(startsAt, timeZone);
  const events = await eventsService.getAll(day, day, {
    forTeamIds: [teamId],
    includeDrafts: true,
  });
  return events.filter(
    (event) =>
      event.createdByMemberId === createdByMemberId &&
      event.startsAt === startsAt &&
      event.endsAt === endsAt &&
      event.skillId === skillId &&
      (event.note ?? '') === note &&
      event.isDraft === request.isDraft &&
      (!memberIds.length || memberIds.includes(event.memberId ?? '')),
  );
}
