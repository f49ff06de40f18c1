import { useRef } from 'react';
import { aboutShift, decideOnShift } from '@/features/shifts/events/decideOnShift';
import { keysOfEvent } from '@/features/shifts/events/eventKeys';
import { useAnnounceShift } from '@/features/shifts/events/useAnnounceShift';
import { useSeenEvent } from '@/features/shifts/events/useSeenEvent';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { isRefusal } from '@/http/HttpError';
import { useWrite } from '@/http/useWrite';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/formatting/useLocalization';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { EventRequest } from '@/model/scheduling/event/EventRequest';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { SwapEventsRequest } from '@/model/scheduling/invitation/endpoints';
import { isSameText } from '@/ui/form/isSameText';
import { swapService } from './swapService';

const isOpen = (request: EventRequest | undefined) => !!request?.isSwap && !request.isRefused;

/** Whether the shift says what was sent: to the colleagues, or to a manager who has to agree first. */
function isAskedFor(event: ScheduleEvent, { reason, withEventIds }: SwapEventsRequest): boolean {
  const { request } = event;
  const offered = request?.swapEventIds ?? request?.answers?.map(({ eventId }) => eventId) ?? [];
  return (
    isOpen(request) &&
    isSameText(request?.reason, reason) &&
    offered.length === withEventIds.length &&
    withEventIds.every((id) => offered.includes(id))
  );
}

/** Asks for the exchange of a shift. */
export function usePostSwap(event: ScheduleEvent, onDone: () => void) {
  const { _id: eventId } = event;
  const announceShift = useAnnounceShift();
  const { formatDateAndTime } = useLocalization();
  const ownId = useCurrentMember()?._id;
  const { seen, lookAgain } = useSeenEvent(event);
  /** An earlier press got no answer: a request that is there by now came of it. */
  const isLost = useRef(false);
  const { run, isRunning } = useWrite({
    write: (asked: SwapEventsRequest) =>
      decideOnShift(
        {
          event: seen,
          ownId,
          read(now) {
            const { request, requestApproval, ...shift } = aboutShift(now, seen);
            return [shift, !isLost.current && [request, requestApproval]];
          },
          isDone: (now) => !!now && isAskedFor(now, asked),
          async send(now) {
            if (isLost.current && isOpen(now.request)) await eventsService.dimissRequest(eventId);
            await swapService.postSwap(eventId, asked).catch((error: unknown) => {
              isLost.current = !isRefusal(error);
              throw error;
            });
          },
        },
        formatDateAndTime,
      ),
    mayRepeat: true,
    invalidates: keysOfEvent(eventId),
    onDone() {
      void announceShift(eventId);
      onDone();
    },
  });
  return {
    async postSwap(asked: SwapEventsRequest) {
      const failure = await run(asked);
      if (failure instanceof ChangedByOthersError) lookAgain();
      return failure;
    },
    isPosting: isRunning,
  };
}
