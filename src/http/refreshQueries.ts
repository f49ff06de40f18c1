import type { QueryFilters } from '@tanstack/react-query';
import { queryClient } from './queryClient';

const cache = queryClient.getQueryCache();
type CachedQuery = ReturnType<typeof cache.findAll>[number];

const ends = new Set<string>(['success', 'failed', 'error']);

/** Resolves with the query's next attempt, whatever comes of it. */
const nextAttempt = (asked: CachedQuery) =>
  new Promise<void>((resolve) => {
    const stop = cache.subscribe((event) => {
      const isOver =
        event.type === 'removed' || (event.type === 'updated' && ends.has(event.action.type));
      if (event.query !== asked || !isOver) return;
      stop();
      resolve();
    });
  });

function refresh(query: CachedQuery): Promise<void> {
  // The next attempt of one that failed may not be due for half a minute.
  if (query.state.fetchFailureCount) void query.cancel({ silent: true });
  const attempt = nextAttempt(query);
  void queryClient.refetchQueries(
    { queryKey: query.queryKey, exact: true },
    { cancelRefetch: false },
  );
  return attempt;
}

/**
 * Asks anew what is on the screen, side by side, and ends with the first attempt of each: those that
 * fail are tried again quietly.
 */
export async function refreshQueries(filters: QueryFilters): Promise<void> {
  await Promise.all(cache.findAll({ ...filters, type: 'active' }).map(refresh));
}
