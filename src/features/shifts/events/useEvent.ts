import { useState } from 'react';
import { isNotFound } from '@/http/HttpError';
import { refreshKeys } from '@/http/refreshQueries';
import { useFailure } from '@/http/useFailure';
import { untilReached, useRead } from '@/http/useRead';
import { useShowError } from '@/http/useShowError';
import { keysOfEvent } from './eventKeys';
import { eventQuery } from './eventQuery';
import { findListedEvent } from './findListedEvent';

/** The screens above a shift know what it has just said. */
const FRESH = 5000;

interface Options {
  eventId: string;
  /** How long an answer holds that another screen has had, in milliseconds. */
  staleTime?: number;
  /** There is no such shift, or no longer. */
  onError?: () => void;
}

/** One shift with all that belongs to it. Until it comes, what a list knows of it has to do. */
export function useEvent({ eventId, staleTime = FRESH, onError }: Options) {
  const showError = useShowError();
  const [listed] = useState(() => findListedEvent(eventId));
  const read = useRead({
    ...eventQuery(eventId),
    staleTime,
    enabled: !!eventId,
    ...(listed && { refetchInterval: untilReached }),
  });
  const { data, error, isLoading, answeredAt } = read;
  const event = data?.events[0] ?? listed;

  useFailure(read, (failure) => {
    if (event && !isNotFound(failure)) return;
    showError(failure);
    onError?.();
  });

  return {
    event,
    error,
    answeredAt,
    isLoadingEvent: isLoading || !eventId,
    refreshEvent: () => refreshKeys(keysOfEvent(eventId)),
  };
}
