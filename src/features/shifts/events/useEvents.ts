import type { DateTime } from 'luxon';
import { useEffect } from 'react';
import { HttpError } from '@/http/HttpError';
import { staysFresh, unlessRefused } from '@/http/queryClient';
import { useFailure } from '@/http/useFailure';
import { soonAgain, useRead } from '@/http/useRead';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { useAppContext } from '@/session/AppContext';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { useShowError } from '@/http/useShowError';
import { LazyEventDetailScreen } from '../detail/LazyEventDetailScreen';
import { createPayload } from './createPayload';

/** The service's answer to a list that would be too long. */
const TOO_LARGE = 499;

/** The schedule of some days, as the filters narrow it. */
export function useEvents(fromDate: DateTime, toDate: DateTime) {
  const showError = useShowError();
  const { setBigDataError } = useAppContext();
  const filters = useWorkspaceContext(({ globalFilters }) => globalFilters);
  const settings = useWorkspaceContext(({ scheduleView }) => scheduleView.settings);
  const isReady = useWorkspaceContext(({ isSettled }) => isSettled);
  const payload = createPayload(filters, undefined, settings);
  const read = useRead({
    ...eventsService.getAll.query(fromDate, toDate, payload),
    enabled: isReady,
    whileFocused: true,
    ...staysFresh,
    retry: unlessRefused,
    retryDelay: soonAgain,
  });
  const { data, answeredAt } = read;

  useEffect(() => void LazyEventDetailScreen.prepare(), []);
  // What was too much with the last filters may not be with these.
  useEffect(() => setBigDataError(undefined), [answeredAt, filters, setBigDataError]);
  useFailure(read, (failure) => {
    if (failure instanceof HttpError && failure.status === TOO_LARGE) setBigDataError(failure.body);
    else if (!data) showError(failure);
  });

  return { events: data, read, refreshEvents: read.refresh };
}
