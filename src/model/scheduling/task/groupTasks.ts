import type { ApplicableTask } from './Task';

type TaskGroup<Task> = { taskListId?: string; tasks: Task[] };

/** The tasks by the list that they stand in, in the order in which they come. */
export function groupTasks<Task extends Pick<ApplicableTask, 'taskListId'>>(
  tasks: readonly Task[],
): TaskGroup<Task>[] {
  const groups = new Map<string | undefined, TaskGroup<Task>>();
  for (const task of tasks) {
    const taskListId = task.taskListId || undefined;
    const group = groups.get(taskListId) ?? { taskListId, tasks: [] };
    groups.set(taskListId, group);
    group.tasks.push(task);
  }
  return [...groups.values()];
}
