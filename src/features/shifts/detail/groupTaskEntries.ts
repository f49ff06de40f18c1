import { groupTasks } from '@/model/scheduling/task/groupTasks';
import type { ApplicableTask, TaskEntry } from '@/model/scheduling/task/Task';
import { log } from '@/platform/log';

/** The tasks of one list, or those that belong to none. */
export type TaskGroup = { taskListId?: string; entries: TaskEntry[] };

/** The entries in the order of their tasks, by the list that these stand in. */
export function groupTaskEntries(
  tasks: readonly ApplicableTask[],
  taskEntries: readonly TaskEntry[],
): TaskGroup[] {
  return groupTasks(tasks).map(({ taskListId, tasks: ofList }) => ({
    taskListId,
    entries: ofList.flatMap(({ _id }) => {
      const entry = taskEntries.find(
        (one) => one.taskId === _id && (!taskListId || one.taskListId === taskListId),
      );
      if (!entry) log.warn(`Task entry for task ID ${_id} not found`);
      return entry ?? [];
    }),
  }));
}

const FEW_GROUPS = 2;
const FEW_ENTRIES = 5;

/** Whether there is more than a glance should show: a list stands whole, single tasks are cut. */
export const isLong = (groups: readonly TaskGroup[]): boolean =>
  groups.length > FEW_GROUPS ||
  groups.some(({ taskListId, entries }) => !taskListId && entries.length > FEW_ENTRIES);

export const shorten = (groups: readonly TaskGroup[]): TaskGroup[] =>
  groups
    .slice(0, FEW_GROUPS)
    .map((group) =>
      group.taskListId ? group : { ...group, entries: group.entries.slice(0, FEW_ENTRIES) },
    );
