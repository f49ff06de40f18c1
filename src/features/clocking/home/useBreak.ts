import { keysOfEvent } from '@/features/shifts/events/eventKeys';
import { useWrite } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import type { EventsToClockUiState } from '@/model/scheduling/clocking/GetEventsToClockResponse';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { announce } from '@/platform/announce';
import { clockingService } from '../clockingService';

export type BreakPunch = keyof Pick<
  EventsToClockUiState,
  'paidBreakIn' | 'unpaidBreakIn' | 'breakOut'
>;

/** What somebody does after each punch. */
const states = {
  paidBreakIn: 'event:text.IN_PAID_BREAK',
  unpaidBreakIn: 'event:text.IN_BREAK',
  breakOut: 'event:text.WORKING',
} as const;

/**
 * Starts a break, or ends the one that runs. The service tells the two apart by what it knows, and another
 * device may have told it more: what it no longer offers is not sent. `onSettled` hears of every end, after
 * which the state has to be asked for anew.
 */
export function useBreak(eventId: string, onSettled: () => void) {
  const { t } = useTranslation();
  const send = async (punch: BreakPunch) => {
    const at = Date.now();
    const { firstEventToClockId, uiState } = await eventsService.getToClock();
    if (firstEventToClockId !== eventId || !uiState?.[punch]) return false;
    await clockingService.breakIn(eventId, at, punch === 'paidBreakIn');
    return true;
  };
  return useWrite({
    mayRepeat: true,
    write: (punch: BreakPunch) => send(punch).finally(onSettled),
    invalidates: keysOfEvent(eventId),
    onDone: (isSent, punch) => isSent && announce(t(states[punch])),
  });
}
