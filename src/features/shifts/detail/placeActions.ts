import { EventActionCode as Code } from '@/model/scheduling/event/EventActionCode';
import type { EventAction, ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';

/** Under the state of the shift, at the foot of its card, and at the bottom of the screen. */
type Place = 'status' | 'more' | 'bar';

const places: Partial<Record<Code, Place>> = {
  ANSWER_SWAP: 'status',
  SWAP_FINAL_CHOICE: 'status',
  APPROVE_REQUEST: 'status',
  APPROVE_SWAP_REQUEST: 'status',
  APPROVE_SWAP_FINAL_CHOICE: 'status',

  REQUEST_SWAP: 'more',
  REQUEST_REPLACEMENT: 'more',
  DISMISS_REQUEST: 'more',
  CANCEL_SWAP_REQUEST: 'more',

  ANSWER_NO: 'bar',
  ANSWER_YES: 'bar',
  ANSWER_YES_AS_MANAGER: 'bar',
  APPROVE_EVENT: 'bar',
  DENY_EVENT: 'bar',
  CONFIRM_EVENT: 'bar',
  CANCEL_EVENT: 'bar',
};

/** Which actions have buttons on the screen, and where; all others stand in its menu only. */
export function placeActions(
  actions: readonly EventAction[],
  { hasSwapRequest, memberId }: ScheduleEvent,
  currentMemberId: string | undefined,
): Record<Place, EventAction[]> {
  const isStandby = actions.some(({ code }) => code === Code.CONFIRM_EVENT);
  const hidden = new Set([
    // One of several offered shifts has to be chosen first.
    ...(hasSwapRequest ? [Code.ANSWER_YES, Code.ANSWER_NO] : []),
    ...(isStandby ? [] : [Code.CANCEL_EVENT]),
    ...(memberId === currentMemberId ? [] : [Code.CANCEL_SWAP_REQUEST]),
  ]);
  const at = (place: Place) =>
    actions.filter(({ code }) => places[code] === place && !hidden.has(code));
  return { status: at('status'), more: at('more'), bar: at('bar') };
}
