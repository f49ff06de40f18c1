import type { Query, QueryClient, QueryFilters, QueryKey } from '@tanstack/react-query';

const ends = new Set<string>(['success', 'failed', 'error']);

/** Resolves with the query's next attempt, whatever comes of it. */
const nextAttempt = (client: QueryClient, asked: Query) =>
  new Promise<void>((resolve) => {
    const stop = client.getQueryCache().subscribe((event) => {
      const isOver =
        event.type === 'removed' || (event.type === 'updated' && ends.has(event.action.type));
      if (event.query !== asked || !isOver) return;
      stop();
      resolve();
    });
  });

function refresh(client: QueryClient, query: Query): Promise<void> {
  // The next attempt of one that failed may not be due for half a minute.
  if (query.state.fetchFailureCount) void query.cancel({ silent: true });
  const attempt = nextAttempt(client, query);
  void client.refetchQueries({ queryKey: query.queryKey, exact: true }, { cancelRefetch: false });
  return attempt;
}

/**
 * Asks anew what is on the screen, side by side, and ends with the first attempt of each: those that
 * fail are tried again quietly.
 */
export async function refreshQueries(client: QueryClient, filters: QueryFilters): Promise<void> {
  const shown = client.getQueryCache().findAll({ ...filters, type: 'active' });
  await Promise.all(shown.map((query) => refresh(client, query)));
}

/** Marks all queries under the keys as out of date, and refreshes those that are on the screen. */
export async function refreshKeys(client: QueryClient, keys: readonly QueryKey[]): Promise<void> {
  await Promise.all(
    keys.map(async (queryKey) => {
      await client.invalidateQueries({ queryKey, refetchType: 'none' });
      return refreshQueries(client, { queryKey });
    }),
  );
}
