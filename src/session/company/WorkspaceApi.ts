/*
 * Reads and saves the workspace of the open company, and describes the reading as a query for the
 * provider. Saving goes by the id that the read workspace carries, so a read has to come first.
 */
import { Api } from '@/http/Api';
import { keyOf } from '@/http/reading';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { workspaceEndpoints } from './endpoints';
import { type Workspace, WorkspacePlatform } from './Workspace';

export class WorkspaceApi extends Api<InGroup> {
  /** The record comes bare or wrapped. */
  getCurrent = async (platform: WorkspacePlatform): Promise<Workspace> => {
    const answer = await this.send(workspaceEndpoints.getCurrent, { query: { platform } });
    return answer && 'workspace' in answer ? answer.workspace : answer;
  };
  /**
   * Sends the whole workspace, not the changes: callers merge these into a complete one
   * beforehand.
   */
  update = (workspace: Workspace) =>
    this.send(workspaceEndpoints.update, {
      params: { workspaceId: workspace._id },
      body: workspace,
    });
}

export const useWorkspaceApi = () => useGroupApi(WorkspaceApi);

export const workspaceQuery = ({ getCurrent, params }: WorkspaceApi) => ({
  queryKey: keyOf(workspaceEndpoints.getCurrent, params.groupId),
  // The platform is fixed here and is not part of the key, so a second platform would need a key
  // of its own.
  queryFn: () => getCurrent(WorkspacePlatform.MOBILE),
  staleTime: Infinity,
});

/** The member's preferences on phones in the open company. */
export function useMobileWorkspaceApi() {
  const api = useWorkspaceApi();
  return { workspaceQuery: workspaceQuery(api), updateWorkspace: api.update };
}
