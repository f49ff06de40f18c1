import type { QueryFunctionContext, QueryKey } from '@tanstack/react-query';
import { queryClient } from './queryClient';

/** In milliseconds: a screen that has its first answers soon asks for what follows from them. */
const PAUSE = 50;
/** What cannot be had keeps nothing else waiting for longer. */
const PATIENCE = 5000;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Those that let others go first. */
const polite = new Set<QueryKey>();
const isQuiet = () =>
  !queryClient.isFetching({
    predicate: ({ queryKey, state }) => !polite.has(queryKey) && !state.fetchFailureCount,
  });

/**
 * For what the screen in front can do without at first, such as the numbers on other tabs: a slow line
 * carries what it draws before. `queryFn: later(service.getUnreadCount)`
 */
export const later =
  <Answer>(ask: () => Promise<Answer>) =>
  async ({ queryKey, signal }: QueryFunctionContext): Promise<Answer> => {
    polite.add(queryKey);
    try {
      const start = Date.now();
      for (let pauses = 0; pauses < 2 && Date.now() - start < PATIENCE;) {
        await wait(PAUSE);
        // Its company is no longer open.
        if (signal.aborted) throw new Error('Nobody waits for the answer');
        pauses = isQuiet() ? pauses + 1 : 0;
      }
      return await ask();
    } finally {
      polite.delete(queryKey);
    }
  };
