import { useEffect, useState } from 'react';
import { isNotFound } from '@/http/HttpError';
import { refreshKeys } from '@/http/refreshQueries';
import { useFailure } from '@/http/useFailure';
import { untilReached, useRead } from '@/http/useRead';
import { writeQuietly } from '@/http/writeQuietly';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { useShowError } from '@/http/useShowError';
import { keysOfEvent } from './eventKeys';
import { eventQuery } from './eventQuery';
import { findListedEvent } from './findListedEvent';

interface Options {
  eventId: string;
  /** There is no such shift, or no longer. */
  onError?: () => void;
}

/**
 * One shift with all that belongs to it; who loads it has seen it. Until it comes, what a list knows of it
 * has to do.
 */
export function useEvent({ eventId, onError }: Options) {
  const showError = useShowError();
  const [listed] = useState(() => findListedEvent(eventId));
  const read = useRead({
    ...eventQuery(eventId),
    enabled: !!eventId,
    ...(listed && { refetchInterval: untilReached }),
  });
  const { data, error, isLoading, answeredAt } = read;
  const event = data?.events[0] ?? listed;

  useEffect(() => {
    if (answeredAt) void writeQuietly(eventsService.seen([eventId]));
  }, [answeredAt, eventId]);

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
