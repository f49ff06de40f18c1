import { useState } from 'react';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import type { ActionCode } from './ActionCode';
import { useEventCommandContext } from './EventCommandContext';
import type { EventCommandExtraParams } from './ScheduleEventBaseCommand';
import { useScheduleEventCommands } from './useScheduleEventCommands';

/** Ends with the action: when it is done, has failed, or is not meant after all. */
export type RunAction = (code: ActionCode, extraParams?: EventCommandExtraParams) => Promise<void>;

/** Runs what is offered for one shift. `onDone` gets the shift as it is now, where the service has told. */
export function useRunAction(
  event: ScheduleEventWithRelations | undefined,
  onDone?: (code: ActionCode, changed?: ScheduleEvent) => void,
) {
  const { createCommand } = useScheduleEventCommands();
  const { executeCommand } = useEventCommandContext();
  const [runningCode, setRunningCode] = useState<ActionCode>();
  const run: RunAction = async (code, extraParams) => {
    const command = event && createCommand(event, code, extraParams);
    if (!command) return;
    await new Promise<void>((resolve) => {
      const end = () => {
        setRunningCode(undefined);
        resolve();
      };
      const succeed = (changed?: ScheduleEvent) => {
        end();
        onDone?.(code, changed);
      };
      void executeCommand(command, succeed, end);
      // Only now: the press before has just ended.
      setRunningCode(code);
    });
  };
  return { run, runningCode };
}
