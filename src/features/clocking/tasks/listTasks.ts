import type { TaskEntry, TasksList } from '@/model/scheduling/task/Task';

/** The tasks of a list, or those that belong to none. */
type TaskSection = {
  list?: TasksList;
  entries: TaskEntry[];
  completed: number;
  total: number;
  isOpen: boolean;
};

/** Those whose list nobody knows stand with those that have none. */
export function listTasks(
  taskEntries: readonly TaskEntry[],
  taskLists: readonly TasksList[],
): TaskSection[] {
  const known = new Set(taskLists.map(({ _id }) => _id));
  const ofList = (id?: string) =>
    taskEntries.filter(({ taskListId }) =>
      id ? taskListId === id : !taskListId || !known.has(taskListId),
    );
  return [...taskLists, undefined]
    .map((list, place) => {
      const entries = ofList(list?._id);
      return {
        list,
        entries,
        completed: entries.filter(({ completed }) => completed).length,
        total: list ? list.taskIds.length : entries.length,
        isOpen: !!list && place === 0,
      };
    })
    .filter(({ entries }) => entries.length);
}
