import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { workspaceEndpoints } from './endpoints';
import { type Workspace, WorkspacePlatform } from './Workspace';

class WorkspaceApi extends Api<InGroup> {
  /** The record comes bare or wrapped. */
  getCurrent = async (platform: WorkspacePlatform): Promise<Workspace> => {
    const answer = await this.send(workspaceEndpoints.getCurrent, { query: { platform } });
    return answer && 'workspace' in answer ? answer.workspace : answer;
  };
  update = (workspace: Workspace) =>
    this.send(workspaceEndpoints.update, {
      params: { workspaceId: workspace._id },
      body: workspace,
    });
}

export const useWorkspaceApi = () => useGroupApi(WorkspaceApi);

/** The member's preferences on phones in the open company. */
export function useMobileWorkspaceApi() {
  const { getCurrent, update } = useWorkspaceApi();
  return {
    getCurrentWorkspace: () => getCurrent(WorkspacePlatform.MOBILE),
    updateWorkspace: update,
  };
}
