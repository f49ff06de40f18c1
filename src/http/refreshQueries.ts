import type { Query, QueryFilters, QueryKey } from '@tanstack/react-query';
import { queryClient } from './queryClient';

const ends = new Set<string>(['success', 'failed', 'error']);

/** Resolves with the query's next attempt, whatever comes of it. */
const nextAttempt = (asked: Query) =>
  new Promise<void>((resolve) => {
    const stop = queryClient.getQueryCache().subscribe((event) => {
      const isOver =
        event.type === 'removed' || (event.type === 'updated' && ends.has(event.action.type));
      if (event.query !== asked || !isOver) return;
      stop();
      resolve();
    });
  });

/** The next attempt of one that failed may not be due for half a minute. */
export function stopWaiting(query: Query | undefined): void {
  if (query?.state.fetchFailureCount) void query.cancel({ silent: true });
}

function refresh(query: Query): Promise<void> {
  stopWaiting(query);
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
  const shown = queryClient.getQueryCache().findAll({ ...filters, type: 'active' });
  await Promise.all(shown.map((query) => refresh(query)));
}

/** Asks anew what is on a screen that is in front again. */
export function refreshOnReturn(queryKey: QueryKey): void {
  const filters = { queryKey, exact: true };
  // Those that only ask in front are about to do so by themselves.
  queryClient
    .getQueryCache()
    .findAll({ ...filters, type: 'inactive' })
    .forEach(stopWaiting);
  void refreshQueries({ ...filters, stale: true });
}

/** Marks all queries under the keys as out of date, and refreshes those that are on the screen. */
export async function refreshKeys(keys: readonly QueryKey[]): Promise<void> {
  await Promise.all(
    keys.map(async (queryKey) => {
      await queryClient.invalidateQueries({ queryKey, refetchType: 'none' });
      return refreshQueries({ queryKey });
    }),
  );
}
