import { currentLanguage } from '@/http/locale';
import { send } from '@/http/service';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import type { TaskEntry } from '@/model/scheduling/task/Task';
import { useWrite } from '@/http/useWrite';
import { eventTasksQuery, showSavedTask, type TaskReport } from './useEventTasks';

const { completeTask, uncompleteTask } = clockingEndpoints;

/** Ticks a task off with a report, and without one takes the tick back. */
export function useTaskCompletion({ _id: taskEntryId, eventId }: TaskEntry, onDone: () => void) {
  const to = { params: { eventId, taskEntryId }, query: { locale: currentLanguage } };
  return useWrite({
    write: (report: TaskReport | undefined) =>
      report
        ? send(completeTask, { ...to, body: report })
        : send(uncompleteTask, { ...to, body: {} }),
    mayRepeat: true,
    invalidates: [eventTasksQuery(eventId).queryKey],
    onDone: (_, report) => {
      showSavedTask(eventId, taskEntryId, { completed: !!report, ...report });
      onDone();
    },
  });
}
