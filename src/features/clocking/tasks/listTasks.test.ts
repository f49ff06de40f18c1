import type { TaskEntry, TasksList } from '@/model/scheduling/task/Task';
import { listTasks } from './listTasks';

const entry = (_id: string, taskListId?: string, completed = false) =>
  ({ _id, taskListId, completed }) as TaskEntry;
const list = (_id: string, ...taskIds: string[]) => ({ _id, taskIds }) as TasksList;

it('counts each list, and shows what belongs to none last', () => {
  const entries = [
    entry('milk', 'gone'),
    entry('oven', 'opening', true),
    entry('floor'),
    entry('till', 'closing'),
  ];
  const lists = [list('empty', 'x'), list('opening', 'oven', 'machine'), list('closing', 'till')];
  const sections = listTasks(entries, lists).map((section) => [
    section.list?._id,
    section.entries.map(({ _id }) => _id).join(),
    `${section.completed}/${section.total}`,
  ]);
  expect(sections).toEqual([
    ['opening', 'oven', '1/2'],
    ['closing', 'till', '0/1'],
    [undefined, 'milk,floor', '0/2'],
  ]);
});
