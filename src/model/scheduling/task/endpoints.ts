import { endpoint, type } from '@/http/endpoint';
import { ApplicableTask, Task, TasksList } from './Task';

/** The shift whose tasks are asked for. */
export type ApplicableTasksQuery = {
  startsAt: number;
  endsAt: number;
  rrule?: string;
  memberId?: string;
  teamId: string;
  skillId: string;
  locationId: string;
  timeZone: string;
  includeRelationships: boolean;
};

export class GetApplicableTaskResponse {
  static nested = { tasks: ApplicableTask, tasksLists: TasksList };

  tasks: ApplicableTask[] = [];
  tasksLists: TasksList[] = [];
}

export class GetTasksResponse {
  static nested = { tasks: Task };

  tasks: Task[] = [];
  total = 0;
}

export const taskEndpoints = {
  getApplicable: endpoint('POST v1/groups/{groupId}/tasks/applicable', {
    body: type<ApplicableTasksQuery>(),
    answer: GetApplicableTaskResponse,
  }),
  getAll: endpoint('GET v1/groups/{groupId}/tasks', {
    query: type<{ q: string; skip: number; take: number }>(),
    answer: GetTasksResponse,
  }),
  getStats: endpoint('GET v1/groups/{groupId}/tasks/stats'),
};
