import type { DateTime } from 'luxon';
import { staysFresh } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { dayNotesService } from './dayNotesService';

export function useDayNotes({ year, month, day, zoneName }: DateTime) {
  const {
    data,
    isLoading,
    refresh: refreshDayNotes,
  } = useRead({
    ...dayNotesService.getNotes.query({ year, month, day }, zoneName ?? 'utc'),
    whileFocused: true,
    ...staysFresh,
  });
  return { dayNotes: data ?? [], isMissing: !data, isLoading, refreshDayNotes };
}

export function useDayAttachments({ year, month, day }: DateTime) {
  const {
    data,
    isLoading,
    refresh: refreshDayAttachments,
  } = useRead({
    ...dayNotesService.getAttachments.query({ year, month, day }),
    whileFocused: true,
    ...staysFresh,
  });
  return { dayAttachments: data ?? [], isMissing: !data, isLoading, refreshDayAttachments };
}
