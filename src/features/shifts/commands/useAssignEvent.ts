import { useState } from 'react';
import { HttpError } from '@/http/HttpError';
import { useWrite } from '@/http/useWrite';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/formatting/useLocalization';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import { getShiftOptions } from '@/model/scheduling/invitation/getShiftOptions';
import { decideOnShift } from '../events/decideOnShift';
import { keysOfEvent } from '../events/eventKeys';
import { useAnnounceShift } from '../events/useAnnounceShift';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { useEvent } from '../events/useEvent';

type AssignMembersRequest = { memberIds: string[] } & RecurrenceRequest;

/** Gives a shift to members; `onDone` may close the screen, also when a colleague was faster. */
export function useAssignEvent(eventId: string, onDone: () => void) {
  const announceShift = useAnnounceShift();
  const { formatDateAndTime } = useLocalization();
  const ownId = useCurrentMember()?._id;
  const { event, isLoadingEvent, error, refreshEvent } = useEvent({ eventId });
  // Nobody notices how the shift changes behind a list of people.
  const [seen, setSeen] = useState(event);
  if (event && !seen) setSeen(event);
  const { run, isRunning } = useWrite({
    async write(request: AssignMembersRequest) {
      if (!seen) throw new HttpError('');
      const { memberIds, ...scope } = request;
      return decideOnShift(
        {
          event: seen,
          ownId,
          isDone: (now) => !!now?.memberId && memberIds.includes(now.memberId),
          send: () => eventsService.assign(eventId, request),
          scope,
        },
        formatDateAndTime,
      );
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
