import { CancelledError, type QueryKey } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { HttpError } from './HttpError';
import { queryClient } from './queryClient';
import { refusalOfSession, sessionNumber } from './tokenStore';
import { useShowError } from './useShowError';

type Keys<Args extends unknown[]> = readonly QueryKey[] | ((...args: Args) => readonly QueryKey[]);

type Write<Args extends unknown[], Result> = {
  write: (...args: Args) => Promise<Result>;
  /** The keys of the queries that the write makes stale, in the order in which they are asked again. */
  invalidates?: Keys<Args>;
  /** The same after a failure, where a success leaves nothing of the record that could be asked for. */
  invalidatesOnFailure?: Keys<Args>;
  /**
   * Closes the screen or dialog, or goes on from it; it waits for no refetch. Whoever has left it
   * meanwhile stays where they went.
   */
  onDone?: (result: Result, ...args: Args) => void;
  /**
   * Said by whoever has made sure of it: the same sent twice does no harm, or `write` looks first what an
   * earlier press has done, as `useCreate`, `useChange` and `decide` do.
   */
  mayRepeat: true;
};

/** What has been started, until it has ended, and in which session. */
const underWay = new Map<Promise<unknown>, number>();

/** Resolves once all that was started before in this session has ended, whatever has come of it. */
export const endOfWrites = (): Promise<unknown> =>
  Promise.allSettled([...underWay.keys()].filter((one) => underWay.get(one) === sessionNumber()));

/**
 * Every write that a person starts goes through here: a second press while it runs does nothing, a
 * failure shows the error and leaves what was typed, a success starts its refetches and goes on.
 * A failure starts them too, so that the screen soon shows what is true.
 */
export function useWrite<Args extends unknown[], Result>({
  write,
  invalidates = [],
  invalidatesOnFailure = invalidates,
  onDone,
}: Write<Args, Result>): {
  /** Resolves with the failure, if there was one: it has been shown, and a form looks for its field. */
  run: (...args: Args) => Promise<unknown>;
  isRunning: boolean;
  /** For whoever waits no longer for the answer, and may begin something else: what was sent goes on. */
  leave: () => void;
} {
  const showError = useShowError();
  const [isRunning, setIsRunning] = useState(false);
  // The state is only drawn with the next frame: too late for the second of two quick presses.
  const waiting = useRef<object>(undefined);
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
    };
  }, []);

  const leave = () => {
    waiting.current = undefined;
    setIsRunning(false);
  };

  async function run(...args: Args): Promise<unknown> {
    if (waiting.current) return undefined;
    const own = {};
    const session = sessionNumber();
    waiting.current = own;
    setIsRunning(true);
    const askAgain = (keys: Keys<Args>) => {
      for (const queryKey of typeof keys === 'function' ? keys(...args) : keys)
        void queryClient.invalidateQueries({ queryKey });
    };
    const end = () => {
      if (waiting.current === own) leave();
    };
    let result: Result;
    try {
      const writing = write(...args);
      underWay.set(writing, session);
      result = await writing.finally(() => underWay.delete(writing));
    } catch (error) {
      // Without an answer it may count all the same; what is refused, others may have done or undone meanwhile.
      askAgain(invalidatesOnFailure);
      // After a logout it is nobody's business any more, unless it was the service that has ended the session.
      const isOver =
        session !== sessionNumber() &&
        (error instanceof CancelledError || error instanceof HttpError);
      const reason = isOver ? refusalOfSession() : error;
      // Some libraries fail without a reason.
      if (reason || !isOver) showError(reason);
      end();
      return error;
    }
    end();
    askAgain(invalidates);
    if (!isLeft.current) onDone?.(result, ...args);
    return undefined;
  }
  return { run, isRunning, leave };
}
