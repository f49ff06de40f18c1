import type { CreateEventRequest } from '@/model/scheduling/event/eventRequests';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { readInstant } from '@/model/time/instants';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';

/** The service's clock may be behind the device's. */
const CLOCKS_DIFFER = NUMBER_OF_MILLISECONDS_PER_MINUTE;

/** The shift that a request without an answer has created all the same, since then and by that member. */
export async function findCreated(
  request: CreateEventRequest,
  since: number,
  createdByMemberId: string | undefined,
): Promise<ScheduleEvent | undefined> {
  const { startsAt, endsAt, timeZone, teamId = '', skillId, note, memberIds } = request;
  const day = readInstant(startsAt, timeZone);
  const events = await eventsService.getAll(day, day, {
    forTeamIds: [teamId],
    includeDrafts: true,
  });
  return events.find(
    (event) =>
      event.createdAt > since - CLOCKS_DIFFER &&
      event.createdByMemberId === createdByMemberId &&
      event.startsAt === startsAt &&
      event.endsAt === endsAt &&
      event.skillId === skillId &&
      (event.note ?? '') === note &&
      event.isDraft === request.isDraft &&
      (memberIds.length ? memberIds.includes(event.memberId ?? '') : event.isOpen),
  );
}
