import { createContext, use } from 'react';
import type { OnCommandSuccess } from './EventCommandStep';
import type { ScheduleEventBaseCommand } from './ScheduleEventBaseCommand';

type EventCommands = {
  /**
   * Runs the command with all that it asks. One of the two is called once: `onSuccess` when it is done,
   * `onFailure` when the person has thought better of it, or when it failed, after the alert.
   */
  executeCommand: (
    command: ScheduleEventBaseCommand,
    onSuccess?: OnCommandSuccess,
    onFailure?: () => void,
  ) => Promise<void>;
  /** Takes back what is being asked: the shift is gone. */
  dismissCommand: () => void;
};

export const EventCommandContext = createContext<EventCommands>({
  executeCommand: async () => undefined,
  dismissCommand: () => undefined,
});

export const useEventCommandContext = () => use(EventCommandContext);
