import { EventActionCode as Code } from '@/model/scheduling/event/EventActionCode';
import type { EventAction, ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { type ActionPlace, actionTable } from '../commands/actionTable';

/** Which actions have buttons on the screen, and where; all others stand in its menu only. */
export function placeActions(
  actions: readonly EventAction[],
  { hasSwapRequest, memberId }: ScheduleEvent,
  currentMemberId: string | undefined,
): Record<ActionPlace, EventAction[]> {
  const isStandby = actions.some(({ code }) => code === Code.CONFIRM_EVENT);
  const hidden = new Set([
    // One of several offered shifts has to be chosen first.
    ...(hasSwapRequest ? [Code.ANSWER_YES, Code.ANSWER_NO] : []),
    ...(isStandby ? [] : [Code.CANCEL_EVENT]),
    ...(memberId === currentMemberId ? [] : [Code.CANCEL_SWAP_REQUEST]),
  ]);
  const at = (place: ActionPlace) =>
    actions.filter(({ code }) => actionTable[code]?.place === place && !hidden.has(code));
  return { status: at('status'), more: at('more'), bar: at('bar') };
}
