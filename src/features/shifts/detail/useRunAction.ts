import { useState } from 'react';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { ActionCode } from '../commands/ActionCode';
import { useEventCommandContext } from '../commands/EventCommandContext';
import type { EventCommandExtraParams } from '../commands/ScheduleEventBaseCommand';
import { useScheduleEventCommands } from '../commands/useScheduleEventCommands';

export type RunAction = (code: ActionCode, extraParams?: EventCommandExtraParams) => Promise<void>;

/** Runs what an open shift offers, and then shows what has become of it. */
export function useRunAction(
  event: ScheduleEventWithRelations | undefined,
  refresh: () => Promise<void>,
) {
  const { createCommand } = useScheduleEventCommands();
  const { executeCommand } = useEventCommandContext();
  const [runningCode, setRunningCode] = useState<ActionCode>();
  const run: RunAction = async (code, extraParams) => {
    const command = runningCode ? undefined : event && createCommand(event, code, extraParams);
    if (!command) return;
    setRunningCode(code);
    // After a deletion there is nothing to ask for.
    const onSuccess = code === EventActionCode.DELETE_EVENT ? undefined : () => void refresh();
    await executeCommand(command, onSuccess);
    setRunningCode(undefined);
  };
  return {
    run,
    /** What the service is busy with while no dialog shows it. */
    runningCode,
  };
}
