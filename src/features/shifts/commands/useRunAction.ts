import { useState } from 'react';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import type { ActionCode } from './ActionCode';
import { useEventCommandContext } from './EventCommandContext';
import type { EventCommandExtraParams } from './ScheduleEventBaseCommand';
import { useScheduleEventCommands } from './useScheduleEventCommands';

export type RunAction = (code: ActionCode, extraParams?: EventCommandExtraParams) => Promise<void>;

/** Runs what a screen about one shift offers. `onDone` gets the shift as it is now, where the service has told. */
export function useRunAction(
  event: ScheduleEventWithRelations | undefined,
  onDone?: (code: ActionCode, changed?: ScheduleEvent) => void,
) {
  const { createCommand } = useScheduleEventCommands();
  const { executeCommand } = useEventCommandContext();
  const [runningCode, setRunningCode] = useState<ActionCode>();
  const run: RunAction = async (code, extraParams) => {
    const command = runningCode ? undefined : event && createCommand(event, code, extraParams);
    if (!command) return;
    setRunningCode(code);
    await executeCommand(command, (changed) => onDone?.(code, changed));
    setRunningCode(undefined);
  };
  return {
    run,
    /** What the service is busy with while no dialog shows it. */
    runningCode,
  };
}
