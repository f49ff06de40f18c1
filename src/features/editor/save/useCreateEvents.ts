import { listKeys } from '@/features/shifts/events/eventKeys';
import { useShowCreated } from '@/features/shifts/events/useShowCreated';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { CreateEventRequest } from '@/model/scheduling/event/eventRequests';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { readInstant } from '@/model/time/instants';
import { isSameText } from '@/ui/form/isSameText';
import { useCreate } from '@/ui/form/useCreate';

/** Creates a shift, or a series of them. One that is there after a lost answer is shown as it is. */
export function useCreateEvents(onDone: () => void, checkPeople?: () => Promise<void>) {
  const showCreated = useShowCreated();
  const ownId = useCurrentMember()?._id;
  return useCreate<CreateEventRequest, ScheduleEventWithRelations>({
    load({ startsAt, timeZone, teamId = '' }) {
      const day = readInstant(startsAt, timeZone);
      return eventsService.getAll(day, day, { forTeamIds: [teamId], includeDrafts: true });
    },
    isFrom: (event, { startsAt, endsAt, skillId, note, isDraft, memberIds }) =>
      event.createdByMemberId === ownId &&
      event.startsAt === startsAt &&
      event.endsAt === endsAt &&
      event.skillId === skillId &&
      isSameText(event.note, note) &&
      !!event.isDraft === isDraft &&
      (!memberIds.length || memberIds.includes(event.memberId ?? '')),
    async write(request, [made]) {
      if (made) return showCreated(made);
      // Only now: whoever has got this very shift by an earlier press is not booked twice.
      await checkPeople?.();
      await eventsService.createEvents(request);
    },
    invalidates: listKeys,
    onDone,
  });
}
