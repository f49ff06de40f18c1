import { type PropsWithChildren, Suspense, useRef, useState } from 'react';
import { useLocalization } from '@/model/formatting/useLocalization';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { useShowError } from '@/http/useShowError';
import { useWrite } from '@/http/useWrite';
import { useWithdrawal } from '@/ui/overlay/withdrawQuestions';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { useAnnounceShift } from '../events/useAnnounceShift';
import { decideOnShift } from '../events/decideOnShift';
import { keysOfEvent } from '../events/eventKeys';
import { EventCommandContext } from './EventCommandContext';
import type { Steps } from './EventCommandDialogs';
import type {
  EventCommandStep,
  OnCommandSuccess,
  QuestionStep,
  StepAnswer,
  WriteStep,
} from './EventCommandStep';
import { LazyEventCommandDialogs } from './LazyEventCommandDialogs';
import type { ScheduleEventBaseCommand } from './ScheduleEventBaseCommand';

type Running = {
  /** What is done with which shift, and about whose answer: what was typed of one person is not meant for the next. */
  action: string;
  onSuccess?: OnCommandSuccess;
  onFailure?: () => void;
  /** Something was typed or chosen, which a failure must not lose. */
  hasInput: boolean;
  note?: string;
};

/** Runs what people do with shifts. One command at a time may ask something; what was sent goes on beside it. */
export function EventCommandProvider({ children }: PropsWithChildren) {
  const showError = useShowError();
  const announceShift = useAnnounceShift();
  const { formatDateAndTime } = useLocalization();
  const running = useRef<Running>(undefined);
  const [steps, setSteps] = useState<Steps & { asked?: Running }>();
  /** The last one for which a colleague was faster: what was typed comes back when the same is asked again. */
  const kept = useRef<Running>(undefined);

  const end = () => {
    const ended = running.current;
    running.current = undefined;
    // Whoever waits no longer for an answer may begin something else: what was confirmed goes on.
    leave();
    setSteps((current) => current && { ...current, open: undefined });
    return ended;
  };
  const succeed = (asked: Running | undefined, event?: ScheduleEvent) => {
    // Where it was dismissed meanwhile, another one may have begun.
    if (running.current === asked) end()?.onSuccess?.(event);
  };
  const fail = () => end()?.onFailure?.();

  const { run, isRunning, leave } = useWrite({
    write: ({ decision }: WriteStep, _asked: Running | undefined) =>
      decideOnShift(decision, formatDateAndTime),
    mayRepeat: true,
    invalidates: ({ staleKeys }) => staleKeys,
    invalidatesOnFailure: ({ decision }) => keysOfEvent(decision.event._id),
    onDone: (answer, step, asked) => {
      step.onDone();
      void announceShift(step.eventId);
      succeed(asked, answer instanceof ScheduleEvent ? answer : undefined);
    },
  });
  useWithdrawal(() => {
    // What asks nothing goes on.
    if (steps?.open) fail();
  });

  const goOn = async (next: EventCommandStep) => {
    const asked = running.current;
    if (next.type !== 'write') {
      const isAskedAgain =
        'note' in next && next.note && asked && kept.current?.action === asked.action;
      const step = isAskedAgain ? { ...next, sentNote: kept.current?.note } : next;
      if (isAskedAgain) kept.current = undefined;
      setSteps((current) => ({ ...current, [next.type]: step, open: next.type, asked }));
      return;
    }
    const failure = await run(next, asked);
    // A second try would take the shift from whoever has got it.
    const isOutdated = failure instanceof ChangedByOthersError;
    if (isOutdated) kept.current = asked;
    if (running.current !== asked) return;
    if (isOutdated || (failure && !asked?.hasInput)) fail();
  };

  const confirm = (step: QuestionStep, answer: StepAnswer, isChosen = false) => {
    const { current } = running;
    if (current && (isChosen || answer.note)) current.hasInput = true;
    if (current && answer.note) current.note = answer.note;
    void goOn(step.onSuccess(answer));
  };

  const executeCommand = async (
    command: ScheduleEventBaseCommand,
    onSuccess?: OnCommandSuccess,
    onFailure?: () => void,
  ) => {
    // The last press counts.
    fail();
    const { scheduleEvent, actionCode, origin } = command;
    const action = [scheduleEvent._id, actionCode, origin.extraParams.answerId].join(' ');
    const asked: Running = { action, onSuccess, onFailure, hasInput: false };
    running.current = asked;
    // Otherwise another screen lies above, which has asked for the action.
    const { navigation } = origin;
    const wasInFront = navigation.isFocused();
    let first: EventCommandStep | undefined;
    try {
      first = await command.execute();
    } catch (error) {
      command.refreshEvent();
      // Whoever has left it for another action would take it for a failure of that one.
      if (running.current !== asked) return;
      showError(error);
      return fail();
    }
    // Its shift may be gone meanwhile.
    if (running.current !== asked) return;
    if (!first) return succeed(asked);
    // Nobody expects a question on another screen.
    if (first.type !== 'write' && wasInFront && !navigation.isFocused()) return fail();
    return goOn(first);
  };

  return (
    <EventCommandContext value={{ executeCommand, dismissCommand: fail }}>
      {children}
      <Suspense>
        {steps && (
          <LazyEventCommandDialogs
            steps={steps}
            isBusy={isRunning}
            onConfirm={confirm}
            onDone={() => succeed(steps.asked)}
            onDismiss={fail}
          />
        )}
      </Suspense>
    </EventCommandContext>
  );
}
