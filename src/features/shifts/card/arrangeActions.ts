import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { EventAction } from '@/model/scheduling/event/ScheduleEvent';
import type { ActionCode } from '../commands/ActionCode';

/** A button that the service, or a screen, offers for a shift. */
export type EventActionItem = Omit<EventAction, 'code'> & { code: ActionCode };

type Arrangement = {
  /** Two rows even for two buttons. */
  vertical?: boolean;
  /** A standby shift is confirmed or cancelled before anything else. */
  onlyStandby?: boolean;
};

/** The buttons in their order, a row or two of them. */
export function arrangeActions(
  actions: readonly EventActionItem[],
  { vertical, onlyStandby }: Arrangement = {},
): EventActionItem[][] {
  const { CANCEL_EVENT, CONFIRM_EVENT } = EventActionCode;
  const shown = actions
    .filter(({ code }) => !onlyStandby || code === CANCEL_EVENT || code === CONFIRM_EVENT)
    .sort((one, other) => (one.displaySequence ?? 0) - (other.displaySequence ?? 0));
  const firstRow = vertical || shown.length > 2 ? Math.floor(shown.length / 2) : 0;
  return [shown.slice(0, firstRow), shown.slice(firstRow)].filter((row) => row.length > 0);
}
