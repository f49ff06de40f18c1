import { currentLanguage } from '@/http/locale';
import { keyOf } from '@/http/reading';
import { send } from '@/http/service';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { dashboardKeys } from '@/model/scheduling/dashboard/endpoints';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import type { TaskEntry } from '@/model/scheduling/task/Task';
import { useChange } from '@/ui/form/useChange';
import { eventTasksQuery, loadTaskEntry, showSavedTask, type TaskReport } from './useEventTasks';

const { completeTask, uncompleteTask } = clockingEndpoints;

type Completion = TaskReport & { completed: boolean };

const read = ({ completed, durationInM, note = '' }: TaskEntry): Completion => ({
  completed: !!completed,
  durationInM,
  note,
});

/**
 * Ticks a task off, of which somebody has `seen` so much, or takes the tick back. The note goes along with it:
 * what others have written since stays.
 */
export function useTaskCompletion(seen: TaskEntry, onDone: () => void) {
  const { _id: taskEntryId, eventId } = seen;
  const to = { params: { eventId, taskEntryId }, query: { locale: currentLanguage } };
  return useChange<Completion, TaskEntry, Completion>({
    seen: read(seen),
    load: () => loadTaskEntry(seen),
    read,
    texts: ['note'],
    async send(values) {
      const { completed, ...report } = values;
      if (completed) await send(completeTask, { ...to, body: report });
      else await send(uncompleteTask, { ...to, body: {} });
      return values;
    },
    // Shifts with open tasks are counted and listed. Not the clock: asked anew, it looks for the phone once more.
    invalidates: [
      eventTasksQuery(eventId).queryKey,
      keyOf(eventEndpoints.getByStats),
      ...dashboardKeys,
    ],
    onDone(sent, typed) {
      showSavedTask(eventId, taskEntryId, sent ?? typed);
      onDone();
    },
  });
}
