import type { ApplicableTask, TaskEntry } from '@/model/scheduling/task/Task';
import { log } from '@/platform/log';

/** The tasks of one list, or those that belong to none. */
export type TaskGroup = { taskListId?: string; entries: TaskEntry[] };

/** The entries in the order of their tasks, by the list that these stand in. */
export function groupTaskEntries(
  tasks: readonly ApplicableTask[],
  taskEntries: readonly TaskEntry[],
): TaskGroup[] {
  const groups = new Map<string | undefined, TaskGroup>();
  for (const { _id, taskListId } of tasks) {
    const id = taskListId || undefined;
    const group = groups.get(id) ?? { taskListId: id, entries: [] };
    groups.set(id, group);
    const entry = taskEntries.find((one) => one.taskId === _id && (!id || one.taskListId === id));
    if (entry) group.entries.push(entry);
    else log.warn(`Task entry for task ID ${_id} not found`);
  }
  return [...groups.values()];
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
