import type { QueryKey } from '@tanstack/react-query';
import { useState } from 'react';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { useWrite } from '@/http/useWrite';
import { decide } from '@/ui/form/decide';

interface Options<Request, Decision> {
  /** As the screen shows it. */
  request: Request;
  mayDecide: (decision: Decision) => boolean;
  load: () => Promise<Request>;
  /** What people decide on. */
  read: (request: Request) => unknown;
  /** Who was faster, where somebody else has decided. */
  describe: (now: Request) => string | undefined;
  /** Whether the request shows the outcome; it is absent once it is gone. */
  isDone: (request: Request | undefined, decision: Decision, note: string) => boolean;
  send: (decision: Decision, note: string) => Promise<unknown>;
  invalidates: (decision: Decision) => readonly QueryKey[];
  invalidatesOnFailure?: readonly QueryKey[];
  /** `found` is the request where it was decided so before this press, perhaps by an earlier one. */
  onDone: (decision: Decision, found?: Request) => void;
}

/**
 * Asks somebody once more before they decide on a request: `ask` is for the buttons, `dialog` for the question.
 * They answer for the request as it was then; the question goes once there is nothing left to decide.
 */
export function useDecision<Request extends object, Decision>({
  request,
  mayDecide,
  load,
  read,
  describe,
  isDone,
  send,
  invalidates,
  onDone,
  ...options
}: Options<Request, Decision>) {
  const [question, setQuestion] = useState<{ decision: Decision; shown: Request }>();
  /** What was typed before somebody else was faster: the person looks at the request again first. */
  const [typed, setTyped] = useState<{ decision: Decision; note: string }>();
  const decision = question?.decision;
  const dismiss = () => setQuestion(undefined);
  if (question && !mayDecide(question.decision)) dismiss();

  const { run, isRunning } = useWrite({
    ...options,
    write: ({ decision: made, shown }: NonNullable<typeof question>, note: string) =>
      decide<Request, Request, undefined>({
        shown,
        load,
        read,
        describe,
        isDone: (now) => isDone(now, made, note),
        async send() {
          await send(made, note);
          return undefined;
        },
      }),
    mayRepeat: true,
    invalidates: ({ decision: made }) => invalidates(made),
    onDone(found, { decision: made }) {
      dismiss();
      onDone(made, found);
    },
  });
  return {
    decision,
    ask: (next: Decision) => setQuestion({ decision: next, shown: request }),
    dialog: {
      visible: !!question,
      isBusy: isRunning,
      initialNote: typed?.decision === decision ? typed?.note : undefined,
      async confirmAction(note: string) {
        const failure = question && (await run(question, note));
        if (!(failure instanceof ChangedByOthersError)) return;
        setTyped({ decision: question!.decision, note });
        dismiss();
      },
      onDismiss: dismiss,
    },
  };
}
