import type { Json } from '@/http/Json';
import type {
  ApplicableTask,
  GetEventTasksResponse,
  TasksList,
} from '@/model/scheduling/task/Task';
import { memberIdOf } from './bakery';
import type { Company } from './companies';
import type { Shift } from './shifts/Shift';
import { showMember } from './sideLists';
import type { Viewer } from './Viewer';

const createdAt = Date.parse('2024-03-04T12:00:00Z');

const openingList: Json<TasksList> = {
  _id: 'tasks-opening',
  names: { en: 'Opening the café', fr: 'Ouverture du café', es: 'Apertura del café' },
  taskIds: ['task-machine', 'task-terrace', 'task-milk'],
  teamIds: ['team-old-port'],
};

const tasks: Json<ApplicableTask>[] = [
  {
    _id: 'task-machine',
    names: {
      en: 'Rinse the espresso machine',
      fr: 'Rincer la machine à espresso',
      es: 'Enjuagar la cafetera',
    },
    descriptions: {
      en: 'Two minutes of hot water through both groups.',
      fr: 'Deux minutes d’eau chaude dans les deux groupes.',
      es: 'Dos minutos de agua caliente por los dos grupos.',
    },
    attachments: [{ name: 'machine.pdf', path: 'tasks/machine.pdf' }],
    expectedDurationInM: 10,
    taskListId: openingList._id,
    createdByMemberId: memberIdOf('genevieve'),
    createdAt,
  },
  {
    _id: 'task-terrace',
    names: { en: 'Set up the terrace', fr: 'Installer la terrasse', es: 'Montar la terraza' },
    expectedDurationInM: 20,
    taskListId: openingList._id,
    createdAt,
  },
  {
    _id: 'task-milk',
    names: { en: 'Count the milk', fr: 'Compter le lait', es: 'Contar la leche' },
    taskListId: openingList._id,
    createdAt,
  },
];

/** What there is to do in a team's shifts. */
export const applicableTasks = (teamId: string) =>
  teamId === 'team-old-port' ? { tasks, tasksLists: [openingList] } : { tasks: [], tasksLists: [] };

/** What there is to do anywhere in a company. */
export const tasksOf = ({ teams }: Company): Json<ApplicableTask>[] =>
  teams.flatMap(({ _id }) => applicableTasks(_id).tasks);

export const taskEntryIdOf = ({ _id }: { _id: string }, { taskId }: { taskId: string }): string =>
  `${_id}-${taskId}`;

export function tasksOfShift(shift: Shift, viewer: Viewer): Json<GetEventTasksResponse> {
  const applicable = applicableTasks(shift.teamId);
  const named = [shift.memberId, ...applicable.tasks.map((task) => task.createdByMemberId)];
  const members = viewer.company.members.filter(({ _id }) => named.includes(_id));
  return {
    taskEntries: (shift.tasks ?? []).flatMap((entry) => {
      const task = tasks.find(({ _id }) => _id === entry.taskId);
      if (!task) return [];
      const durationRequired = task.expectedDurationInM !== undefined;
      const _id = taskEntryIdOf(shift, entry);
      return { ...task, ...entry, _id, eventId: shift._id, durationRequired };
    }),
    taskLists: applicable.tasksLists,
    tasks: tasks.filter(({ _id }) => shift.tasks?.some(({ taskId }) => taskId === _id)),
    members: members.map((member) => showMember(member, viewer)),
  };
}
