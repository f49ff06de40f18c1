import type { Api } from '@/http/Api';
import { queryClient } from '@/http/queryClient';
import { storage } from '@/startup/storage';
import { groupModulesQuery } from './company/GroupModulesProvider';
import { WorkspaceApi, workspaceQuery } from './company/WorkspaceApi';

/** In milliseconds: long enough for the company's screens to come and take the answers. */
const KEPT = 10_000;

/**
 * The first figures wait for the filters and for what the company uses. Those of the company that will most
 * likely open come along with the session.
 */
export function fetchAhead({ httpClient, apiUrl }: Api): void {
  const groupId = storage.getString('groupId') ?? '';
  const options = { retry: false, gcTime: KEPT };
  const workspaceApi = new WorkspaceApi(httpClient, apiUrl, { groupId });
  void queryClient.prefetchQuery({ ...workspaceQuery(workspaceApi), ...options });
  void queryClient.prefetchQuery({ ...groupModulesQuery(groupId), ...options });
}
