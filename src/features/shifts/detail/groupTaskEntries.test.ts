import { deserialize } from '@/http/deserialize';
import { ApplicableTask, TaskEntry } from '@/model/scheduling/task/Task';
import { log } from '@/platform/log';
import { groupTaskEntries, isLong, shorten } from './groupTaskEntries';

/** The names of tasks by their list; those under "" belong to none. */
function arrange(lists: Record<string, string>, done = Object.values(lists).join('')) {
  const tasks = Object.entries(lists).flatMap(([taskListId, names]) =>
    names.split('').map((_id) => ({ _id, taskListId })),
  );
  const entries = tasks
    .filter(({ _id }) => done.includes(_id))
    .map(({ _id: taskId, taskListId }) => ({ _id: taskId, taskId, taskListId }));
  const groups = groupTaskEntries(
    deserialize(ApplicableTask, tasks),
    deserialize(TaskEntry, entries),
  );
  const write = (shown: typeof groups) =>
    shown.map((group) => group.entries.map(({ _id }) => _id).join('')).join(' ');
  return [write(groups), write(shorten(groups)), isLong(groups)];
}

it.each([
  ['few single tasks', { '': 'abcde' }, ['abcde', 'abcde', false]],
  ['many single tasks', { '': 'abcdefg' }, ['abcdefg', 'abcde', true]],
  ['a long list', { one: 'abcdefg' }, ['abcdefg', 'abcdefg', false]],
  ['many single tasks before a list', { '': 'abcdef', one: 'x' }, ['abcdef x', 'abcde x', true]],
  ['three lists', { one: 'ab', two: 'cd', three: 'ef' }, ['ab cd ef', 'ab cd', true]],
])('arranges %s', (_, lists, expected) => {
  expect(arrange(lists)).toEqual(expected);
});

it('passes over a task that the shift has no entry for, and keeps its list', () => {
  expect(arrange({ one: 'a', two: 'bc' }, 'c')[0]).toBe(' c');
  expect(log.warn).toHaveBeenCalledTimes(2);
});
