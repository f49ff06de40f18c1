import { keepPreviousData } from '@tanstack/react-query';
import type { DateTime } from 'luxon';
import { staysFresh } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useCurrentMember } from '@/model/account/SessionContext';
import { eventsService } from '@/model/scheduling/event/eventsService';

/** The member's own shifts from one day to another; those of fewer days stay until they have come. */
export function useEventsPlanning(from: DateTime, to: DateTime) {
  const { _id: memberId = '' } = useCurrentMember() ?? {};
  const [first, last] = [from.startOf('day'), to.endOf('day')];
  const { data, ...read } = useRead({
    ...eventsService.getPlanning.query(memberId, first, last),
    placeholderData: keepPreviousData,
    whileFocused: true,
    ...staysFresh,
  });
  return { events: data, isLoadingEvents: !read.answeredAt && !read.error, read };
}
