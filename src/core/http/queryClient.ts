import { QueryClient } from '@tanstack/react-query';
import { HttpError } from './HttpError';

/** Answers that another attempt would not change: a company's limits, and what is not there. */
const FINAL = new Set<number | undefined>([402, 404, 499]);

export function shouldRetry(_count: number, error: unknown): boolean {
  return !(error instanceof HttpError && FINAL.has(error.status));
}

/** The app's one cache of what the service answered. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: shouldRetry,
      // Without a network a request fails and is tried again, instead of waiting in silence.
      networkMode: 'always',
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
    },
    mutations: { networkMode: 'always' },
  },
});
