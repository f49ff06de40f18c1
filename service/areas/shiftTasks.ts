import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { taskEntryIdOf } from '../data/tasks';
import type { Call } from '../frame/call';
import { handle } from '../frame/handle';
import { found } from '../frame/Refusal';
import { shiftIn } from './shifts';

/** The task in the path, for the member of its shift and those who lead the team. */
function taskIn(call: Call<{ eventId: string; taskEntryId: string }>) {
  const { viewer } = call;
  const shift = shiftIn(call);
  const isTheirs = shift.memberId === viewer.id || viewer.leads(shift.teamId);
  const tasks = isTheirs ? shift.tasks : undefined;
  return found(tasks?.find((task) => taskEntryIdOf(shift, task) === call.params.taskEntryId));
}

const query = { locale: 'string' } as const;

export const shiftTasks = [
  handle(
    clockingEndpoints.completeTask,
    { query, body: { 'durationInM?': 'number', note: 'string' } },
    (call) => void Object.assign(taskIn(call), { ...call.body, completed: true }),
  ),
  handle(
    clockingEndpoints.uncompleteTask,
    { query, body: {} },
    (call) => void Object.assign(taskIn(call), { completed: false, durationInM: undefined }),
  ),
  handle(
    clockingEndpoints.updateTaskNote,
    { query, body: { note: 'string' } },
    (call) => void Object.assign(taskIn(call), call.body),
  ),
];
