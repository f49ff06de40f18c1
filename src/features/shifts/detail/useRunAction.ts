import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { ActionCode } from '../commands/ActionCode';
import { useEventCommandContext } from '../commands/EventCommandContext';
import type { EventCommandExtraParams } from '../commands/ScheduleEventBaseCommand';
import { useScheduleEventCommands } from '../commands/useScheduleEventCommands';

export type RunAction = (code: ActionCode, extraParams?: EventCommandExtraParams) => void;

/** Runs what an open shift offers, and then shows what has become of it. */
export function useRunAction(
  event: ScheduleEventWithRelations | undefined,
  refresh: () => Promise<void>,
): RunAction {
  const { createCommand } = useScheduleEventCommands();
  const { executeCommand } = useEventCommandContext();
  return (code, extraParams) => {
    const command = event && createCommand(event, code, extraParams);
    // After a deletion there is nothing to ask for.
    const onSuccess = code === EventActionCode.DELETE_EVENT ? undefined : () => void refresh();
    if (command) void executeCommand(command, onSuccess);
  };
}
