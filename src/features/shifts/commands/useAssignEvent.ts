import { queryClient } from '@/http/queryClient';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import { getShiftOptions } from '@/model/scheduling/invitation/getShiftOptions';
import { useWrite } from '@/http/useWrite';
import { keysOfEvent } from '../events/eventKeys';
import { eventQuery } from '../events/eventQuery';
import { useEvent } from '../events/useEvent';

type AssignMembersRequest = { memberIds: string[] } & RecurrenceRequest;

/** Gives a shift to members; `onDone` may close the screen. */
export function useAssignEvent(eventId: string, onDone?: () => void) {
  const { event, isLoadingEvent, error, refreshEvent } = useEvent({ eventId });
  const { run: postAssign, isRunning } = useWrite({
    write: (request: AssignMembersRequest) => eventsService.assign(eventId, request),
    idOf: JSON.stringify,
    findAnswer: async ({ memberIds }) => {
      const { events } = await queryClient.fetchQuery(eventQuery(eventId));
      return events.find(({ memberId }) => memberId && memberIds.includes(memberId));
    },
    invalidates: keysOfEvent(eventId),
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
