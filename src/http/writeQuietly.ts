import type { QueryKey } from '@tanstack/react-query';
import { log } from '@/platform/log';
import { isRefusal } from './HttpError';
import { queryClient } from './queryClient';

/**
 * For what the app tells the service by itself, such as what was seen: a failure only reaches the log.
 * What a person asks for goes through `useWrite`.
 */
export async function writeQuietly(
  write: Promise<unknown>,
  invalidates: readonly QueryKey[] = [],
): Promise<void> {
  try {
    await write;
  } catch (error) {
    log.warn('A quiet write has failed');
    // Unless it has refused, the service may have acted all the same.
    if (isRefusal(error)) return;
  }
  for (const queryKey of invalidates) void queryClient.invalidateQueries({ queryKey });
}
