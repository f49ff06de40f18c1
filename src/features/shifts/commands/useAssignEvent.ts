import { useState } from 'react';
import { queryClient } from '@/http/queryClient';
import { useWrite } from '@/http/useWrite';
import { useLocalization } from '@/model/formatting/useLocalization';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import { getShiftOptions } from '@/model/scheduling/invitation/getShiftOptions';
import { keysOfEvent } from '../events/eventKeys';
import { eventQuery } from '../events/eventQuery';
import { useAnnounceShift } from '../events/useAnnounceShift';
import { ChangedByOthersError } from '../events/ChangedByOthersError';
import { requireUndecided } from '../events/requireUndecided';
import { useEvent } from '../events/useEvent';

type AssignMembersRequest = { memberIds: string[] } & RecurrenceRequest;

/** Gives a shift to members; `onDone` may close the screen, also when a colleague was faster. */
export function useAssignEvent(eventId: string, onDone: () => void) {
  const announceShift = useAnnounceShift();
  const { formatDateAndTime } = useLocalization();
  const { event, isLoadingEvent, error, refreshEvent } = useEvent({ eventId });
  // Nobody notices how the shift changes behind a list of people.
  const [seen, setSeen] = useState(event);
  if (event && !seen) setSeen(event);
  const { run, isRunning } = useWrite({
    async write(request: AssignMembersRequest) {
      if (seen) await requireUndecided(seen, formatDateAndTime);
      return eventsService.assign(eventId, request);
    },
    idOf: JSON.stringify,
    findAnswer: async ({ memberIds }) => {
      const { events } = await queryClient.fetchQuery(eventQuery(eventId));
      return events.find(({ memberId }) => memberId && memberIds.includes(memberId));
    },
    invalidates: keysOfEvent(eventId),
    onDone() {
      void announceShift(eventId);
      onDone();
    },
  });
  return {
    event,
    error,
    refreshEvent,
    async postAssign(request: AssignMembersRequest) {
      const failure = await run(request);
      if (failure instanceof ChangedByOthersError) onDone();
      return failure;
    },
    isLoading: isRunning || isLoadingEvent,
    shiftOptions: event && getShiftOptions(event),
  };
}
