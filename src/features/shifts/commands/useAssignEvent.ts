import { currentLanguage, timeZone } from '@/http/locale';
import { queryClient } from '@/http/queryClient';
import { useGroupId } from '@/model/organisation/useGroupId';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ShiftOptions } from '@/model/scheduling/invitation/endpoints';
import { useWrite } from '@/session/useWrite';
import { keysOfEvent } from '../events/eventKeys';
import { eventQuery } from '../events/eventQuery';
import { useEvent } from '../events/useEvent';

type AssignMembersRequest = { memberIds: string[] } & RecurrenceRequest;

/** What decides on who fits the shift. */
const getShiftOptions = (event: ScheduleEvent): ShiftOptions => ({
  startsAt: event.startsAt,
  endsAt: event.endsAt,
  skillId: event.skillId,
  teamId: event.teamId,
  locationId: event.locationId,
  rrule: event.rrule,
  locale: currentLanguage,
  invitationRuleId: event.settings?.invitationRuleId,
  timeZone: event.timeZone ?? timeZone(),
  qualifications: event.qualifications,
});

/** Gives a shift to members; `onDone` may close the screen. */
export function useAssignEvent(eventId: string, onDone?: () => void) {
  const groupId = useGroupId();
  const { event, isLoadingEvent, error, refreshEvent } = useEvent({ eventId });
  const { run: postAssign, isRunning } = useWrite({
    write: (request: AssignMembersRequest) => eventsService.assign(eventId, request),
    idOf: JSON.stringify,
    findAnswer: async ({ memberIds }) => {
      const { events } = await queryClient.fetchQuery(eventQuery(eventId));
      return events.find(({ memberId }) => memberId && memberIds.includes(memberId));
    },
    invalidates: keysOfEvent(eventId, groupId),
    onDone,
  });
  return {
    event,
    error,
    refreshEvent,
    postAssign,
    isLoading: isRunning || isLoadingEvent,
    shiftOptions: event && getShiftOptions(event),
  };
}
