import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { taskEndpoints } from './endpoints';

export class TasksApi extends Api<InGroup> {
  private tasks = this.keyOf(taskEndpoints.getAll);
  keys = {
    tasks: this.tasks,
    tasksStats: this.keyOf(taskEndpoints.getStats),
    getTaskGroups: `${this.tasks}/lists`,
    taskGroupsById: (tasksListId: string) => `${this.tasks}/lists/${tasksListId}`,
    taskById: (taskId: string) => `${this.tasks}/${taskId}`,
    getEventApplicableTasks: this.keyOf(taskEndpoints.getApplicable),
  };

  getTasksStats = this.operation(taskEndpoints.getStats);
}

export const useTasksApi = () => useGroupApi(TasksApi);
