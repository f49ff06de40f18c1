import { policyEndpoints } from '@/model/account/systemEndpoints';
import { useRead } from '@/http/useRead';
import { httpClient } from '@/http/httpClients';

/** The published policies that a new account accepts; absent until they are loaded. */
export function useLatestPolicies() {
  const { data: latestPolicies } = useRead({
    queryKey: ['latest-policies'],
    queryFn: () => httpClient.send(policyEndpoints.getLatestPolicies, {}),
  });
  return { latestPolicies };
}
