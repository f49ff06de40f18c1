import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { taskEndpoints } from './endpoints';

export class TasksApi extends Api<InGroup> {
  getTasksStats = this.operation(taskEndpoints.getStats);
}

export const useTasksApi = () => useGroupApi(TasksApi);
