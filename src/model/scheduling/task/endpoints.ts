import { endpoint, type } from '@/http/endpoint';
import { ApplicableTask, TasksList } from './Task';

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

export const taskEndpoints = {
  getApplicable: endpoint('POST v1/groups/{groupId}/tasks/applicable', {
    body: type<ApplicableTasksQuery>(),
    answer: GetApplicableTaskResponse,
  }),
  getAll: endpoint('GET v1/groups/{groupId}/tasks', {
    query: type<{ q: string; skip: number; take: number }>(),
  }),
  getStats: endpoint('GET v1/groups/{groupId}/tasks/stats'),
};
