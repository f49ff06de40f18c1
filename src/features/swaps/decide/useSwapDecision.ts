import type { ActionCode } from '@/features/shifts/commands/ActionCode';
import { useEventCommandContext } from '@/features/shifts/commands/EventCommandContext';
import type { EventCommandExtraParams } from '@/features/shifts/commands/ScheduleEventBaseCommand';
import { useScheduleEventCommands } from '@/features/shifts/commands/useScheduleEventCommands';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';

/** Sends what the member has decided. It resolves once that is done, failed, or asks something first. */
export function useSwapDecision(
  event: ScheduleEventWithRelations,
  onDone: (code: ActionCode, swapped?: ScheduleEvent) => void,
) {
  const { createCommand } = useScheduleEventCommands();
  const { executeCommand } = useEventCommandContext();
  return async (code: ActionCode, choice?: EventCommandExtraParams) => {
    const command = createCommand(event, code, choice);
    if (command) await executeCommand(command, (swapped) => onDone(code, swapped));
  };
}
