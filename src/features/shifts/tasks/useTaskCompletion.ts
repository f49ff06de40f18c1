import { currentLanguage } from '@/http/locale';
import { send } from '@/http/service';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import type { TaskEntry } from '@/model/scheduling/task/Task';
import { useWrite } from '@/http/useWrite';
import { eventTasksQuery, showSavedTask } from './useEventTasks';

/** What is said of a task when it is done. */
export type TaskReport = { durationInM?: number; note: string };

const { completeTask, uncompleteTask } = clockingEndpoints;

/** Whether the service knows the task as the person has left it. */
const isReported = (task: TaskEntry | undefined, report: TaskReport | undefined): boolean =>
  task?.completed === !!report &&
  (!report ||
    ((task.durationInM ?? 0) === (report.durationInM ?? 0) && (task.note ?? '') === report.note));

/** Ticks a task off with a report, and without one takes the tick back. */
export function useTaskCompletion({ _id: taskEntryId, eventId }: TaskEntry, onDone: () => void) {
  const tasks = eventTasksQuery(eventId);
  const to = { params: { eventId, taskEntryId }, query: { locale: currentLanguage } };
  return useWrite({
    write: async (report: TaskReport | undefined) => {
      await (report
        ? send(completeTask, { ...to, body: report })
        : send(uncompleteTask, { ...to, body: {} }));
      return true;
    },
    findAnswer: async (report) => {
      const { taskEntries } = await tasks.queryFn();
      const now = taskEntries.find(({ _id }) => _id === taskEntryId);
      return isReported(now, report) || undefined;
    },
    invalidates: [tasks.queryKey],
    onDone: (_, report) => {
      showSavedTask(eventId, taskEntryId, { completed: !!report, ...report });
      onDone();
    },
  });
}
