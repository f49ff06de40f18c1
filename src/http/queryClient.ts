import { QueryClient } from '@tanstack/react-query';
import { isRefusal, statusOf } from './HttpError';
import { keepUnchanged } from './keepUnchanged';

/** Answers that another attempt would not change: a company's limits, and what is not there. */
const FINAL = new Set<number | undefined>([402, 404, 499]);

export const shouldRetry = (_count: number, error: unknown): boolean => !FINAL.has(statusOf(error));

/** As `retry`, for what the service may refuse: the person learns of that at once. */
export const unlessRefused = (_count: number, error: unknown): boolean => !isRefusal(error);

/**
 * An answer that is on its way when something is changed knows nothing of it. A list behind the screen in
 * front, or one that has not come yet, would count as fresh with it.
 */
class AppQueryClient extends QueryClient {
  override invalidateQueries(...[filters, options]: Parameters<QueryClient['invalidateQueries']>) {
    for (const query of this.getQueryCache().findAll({ ...filters, fetchStatus: 'fetching' })) {
      const askAgain = () => {
        // Of several changes meanwhile the first has seen to it.
        if (query.state.fetchStatus === 'idle')
          void super.invalidateQueries({ ...filters, queryKey: query.queryKey, exact: true });
      };
      // Those that are asked anew at once answer no more.
      query.promise?.then(askAgain, () => {});
    }
    return super.invalidateQueries(filters, options);
  }
}

/** The app's one cache of what the service answered. */
export const queryClient = new AppQueryClient({
  defaultOptions: {
    queries: {
      retry: shouldRetry,
      structuralSharing: keepUnchanged,
      // Without a network a request fails and is tried again, instead of waiting in silence.
      networkMode: 'always',
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
    },
    mutations: { networkMode: 'always' },
  },
});

/** For queries about the app and the device, which belong to nobody. */
export const ofDevice = { ofDevice: true };

/** For queries about the person, who is the same in every company. */
export const ofPerson = { ofPerson: true };

/** For how a company has set itself up: opening or uncovering a screen does not ask anew each time. */
export const seldomChanges = { staleTime: 5 * 60_000 };

/** For long lists and what stands around them: going to one of their rows and back asks nothing anew. */
export const staysFresh = { staleTime: 30_000 };

/** Forgets what a company has answered: most keys do not say which one it was. */
export function clearCompanyQueries(): void {
  queryClient.removeQueries({ predicate: ({ meta }) => !meta?.ofDevice && !meta?.ofPerson });
}

/** Forgets all that a person was answered. */
export function clearPersonQueries(): void {
  queryClient.removeQueries({ predicate: ({ meta }) => !meta?.ofDevice });
}
