import { useApiContext, useHttpClient } from '@/http/ApiContext';
import { useGroupId } from '@/model/organisation/useGroupId';
import { workspaceEndpoints } from './endpoints';
import { type Workspace, WorkspacePlatform } from './Workspace';

export function useWorkspaceApi() {
  const httpClient = useHttpClient();
  const { apiUrl: baseURL } = useApiContext();
  const groupId = useGroupId();
  return {
    /** The record comes bare or wrapped. */
    async getCurrent(platform: WorkspacePlatform): Promise<Workspace> {
      const call = { params: { groupId }, query: { platform } };
      const answer = await httpClient.send(workspaceEndpoints.getCurrent, call, { baseURL });
      return answer && 'workspace' in answer ? answer.workspace : answer;
    },
    update: (workspace: Workspace) =>
      httpClient.send(
        workspaceEndpoints.update,
        { params: { groupId, workspaceId: workspace._id }, body: workspace },
        { baseURL },
      ),
  };
}

/** The member's preferences on phones in the open company. */
export function useMobileWorkspaceApi() {
  const { getCurrent, update } = useWorkspaceApi();
  return {
    getCurrentWorkspace: () => getCurrent(WorkspacePlatform.MOBILE),
    updateWorkspace: update,
  };
}
