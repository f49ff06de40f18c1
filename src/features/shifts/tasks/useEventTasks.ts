import { HttpError } from '@/http/HttpError';
import { currentLanguage } from '@/http/locale';
import { queryClient } from '@/http/queryClient';
import { send } from '@/http/service';
import { useRead } from '@/http/useRead';
import { withChanges } from '@/http/withChanges';
import { mapBy } from '@/model/collections/collections';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { GetEventTasksResponse, TaskEntry } from '@/model/scheduling/task/Task';
import { useChange } from '@/ui/form/useChange';

export const eventTasksQuery = (eventId: string) =>
  eventsService.getEventTasks.query(eventId, { locale: currentLanguage });

/** What is said of a task when it is done. */
export type TaskReport = { durationInM?: number; note: string };

/** What there is to do during a shift, and how it goes. */
export function useEventTasks(eventId: string) {
  const { data, isLoading, error, refresh } = useRead({
    ...eventTasksQuery(eventId),
    enabled: !!eventId,
  });
  return {
    tasks: data?.tasks ?? [],
    taskEntries: data?.taskEntries ?? [],
    taskLists: data?.taskLists ?? [],
    isLoadingTasks: isLoading,
    /** Why nobody knows of any. */
    failure: !data && error ? { error, refresh } : undefined,
  };
}

/** One task of a shift, and whom it names. */
export function useEventTaskEntry(eventId: string, taskEntryId: string) {
  const read = useRead(eventTasksQuery(eventId));
  return {
    read,
    membersMap: mapBy(read.data?.members, '_id'),
    taskEntry: read.data?.taskEntries.find(({ _id }) => _id === taskEntryId),
  };
}

/** Shows at once what was saved of a task; the tasks come anew a little later. */
export function showSavedTask(eventId: string, taskEntryId: string, saved: Partial<TaskEntry>) {
  queryClient.setQueryData<GetEventTasksResponse>(
    eventTasksQuery(eventId).queryKey,
    (known) =>
      known &&
      withChanges(known, {
        taskEntries: known.taskEntries.map((entry) =>
          entry._id === taskEntryId ? withChanges(entry, saved) : entry,
        ),
      }),
  );
}

/** A task as it is now. */
export async function loadTaskEntry({ _id, eventId }: TaskEntry): Promise<TaskEntry> {
  const { taskEntries } = await eventsService.getEventTasks(eventId, { locale: currentLanguage });
  const now = taskEntries.find((entry) => entry._id === _id);
  if (!now) throw new HttpError('', 404, {});
  return now;
}

/**
 * Saves what the member of the shift has to say about a task, of which they have `seen` so much; an empty text
 * takes the note away.
 */
export function useTaskNote(taskEntry: TaskEntry, seen: string, onSaved: () => void) {
  const { _id: taskEntryId, eventId } = taskEntry;
  const tasks = eventTasksQuery(eventId);
  return useChange<Pick<TaskReport, 'note'>, TaskEntry, unknown>({
    seen: { note: seen },
    load: () => loadTaskEntry(taskEntry),
    read: ({ note = '' }) => ({ note }),
    texts: ['note'],
    send: (body) =>
      send(clockingEndpoints.updateTaskNote, {
        params: { eventId, taskEntryId },
        query: { locale: currentLanguage },
        body,
      }),
    invalidates: [tasks.queryKey],
    onDone: (_, { note }) => {
      showSavedTask(eventId, taskEntryId, { note });
      onSaved();
    },
  });
}
