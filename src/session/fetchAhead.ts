import type { Api } from '@/http/Api';
import { queryClient, shouldRetry } from '@/http/queryClient';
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
  const workspaceApi = new WorkspaceApi(httpClient, apiUrl, { groupId });
  for (const query of [workspaceQuery(workspaceApi), groupModulesQuery(groupId)]) {
    const isAwaited = () =>
      queryClient.isFetching({ queryKey: query.queryKey, type: 'active' }) > 0;
    void queryClient.prefetchQuery<unknown>({
      ...query,
      gcTime: KEPT,
      // For the screen that has come to wait for it. Without one nobody may be signed in any more.
      retry: (count, error) => isAwaited() && shouldRetry(count, error),
    });
  }
}
