import { currentLanguage } from '@/http/locale';
import { useRead } from '@/http/useRead';
import { eventsService } from '@/model/scheduling/event/eventsService';

export const eventTasksQuery = (eventId: string) => ({
  queryKey: ['event-tasks', eventId],
  queryFn: () => eventsService.getEventTasks(eventId, { locale: currentLanguage }),
});

/** What there is to do during a shift, and how it goes. */
export function useEventTasks(eventId: string) {
  const { data, isLoading } = useRead({ ...eventTasksQuery(eventId), enabled: !!eventId });
  return {
    tasks: data?.tasks ?? [],
    taskEntries: data?.taskEntries ?? [],
    taskLists: data?.taskLists ?? [],
    isLoadingTasks: isLoading,
  };
}
