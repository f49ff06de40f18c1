import type { DateTime } from 'luxon';
import { staysFresh } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { dayAttachmentsService, dayNotesService } from './dayNotesService';

/** What people have left for everybody on a day. */
export function useDayNotes(date: DateTime) {
  const {
    data: dayNotes = [],
    isLoading,
    refresh: refreshDayNotes,
  } = useRead({
    queryKey: ['day-notes', date.year, date.month, date.day],
    queryFn: () => dayNotesService.getDayNotes(date),
    whileFocused: true,
    ...staysFresh,
  });
  return { dayNotes, isLoading, refreshDayNotes };
}

export function useDayAttachments(date: DateTime) {
  const {
    data: dayAttachments = [],
    isLoading,
    refresh: refreshDayAttachments,
  } = useRead({
    queryKey: ['day-attachments', date.year, date.month, date.day],
    queryFn: () => dayAttachmentsService.get(date),
    whileFocused: true,
    ...staysFresh,
  });
  return { dayAttachments, isLoading, refreshDayAttachments };
}
