import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { HttpError } from '@/http/HttpError';
import { useWrite } from '@/http/useWrite';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/formatting/useLocalization';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import { getShiftOptions } from '@/model/scheduling/invitation/getShiftOptions';
import { decideOnShift } from '../events/decideOnShift';
import { keysOfEvent } from '../events/eventKeys';
import { useAnnounceShift } from '../events/useAnnounceShift';
import { useEvent } from '../events/useEvent';
import { useSeenEvent } from '../events/useSeenEvent';
import { findWarning } from './findWarning';
import { useWarningQuestion } from './useWarningQuestion';

type Assignment = {
  memberId: string;
  scope?: RecurrenceRequest;
  /** What the person knows to stand against it. */
  known: readonly string[];
};

/** Gives a shift to a member; `onDone` may close the screen, also when a colleague was faster. */
export function useAssignEvent(eventId: string, onDone: () => void) {
  const askAbout = useWarningQuestion();
  const announceShift = useAnnounceShift();
  const { formatDateAndTime } = useLocalization();
  const ownId = useCurrentMember()?._id;
  const { event, isLoadingEvent, error, refreshEvent } = useEvent({ eventId });
  const { seen } = useSeenEvent(event);
  const { run, isRunning } = useWrite({
    async write({ memberId, scope, known }: Assignment) {
      if (!seen) throw new HttpError('');
      const request = { memberIds: [memberId], ...scope };
      await decideOnShift(
        {
          event: seen,
          ownId,
          isDone: (now) => now?.memberId === memberId,
          async send() {
            const code = seen.memberId ? EventActionCode.REASSIGN : EventActionCode.ASSIGN;
            const warning = await findWarning({ eventId, memberId }, code, known);
            if (!warning) return eventsService.assign(eventId, request);
            const assignment = { memberId, scope, known: warning.warningMessages };
            throw askAbout(warning, () => void postAssign(assignment));
          },
          request,
        },
        formatDateAndTime,
      );
    },
    mayRepeat: true,
    invalidates: keysOfEvent(eventId),
    onDone() {
      void announceShift(eventId);
      onDone();
    },
  });
  async function postAssign(assignment: Assignment) {
    const failure = await run(assignment);
    if (failure instanceof ChangedByOthersError) onDone();
    return failure;
  }
  return {
    event,
    error,
    refreshEvent,
    postAssign,
    isPosting: isRunning,
    isLoading: isRunning || isLoadingEvent,
    shiftOptions: event && getShiftOptions(event),
  };
}
