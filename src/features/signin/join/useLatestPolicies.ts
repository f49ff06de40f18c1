import { policyEndpoints } from '@/model/account/systemEndpoints';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { httpClient } from '@/http/httpClients';

/** The published policies that a new account accepts; absent until they are loaded. */
export function useLatestPolicies() {
  const { data: latestPolicies } = useRead({
    queryKey: keyOf(policyEndpoints.getLatestPolicies),
    queryFn: () => httpClient.send(policyEndpoints.getLatestPolicies, {}),
  });
  return { latestPolicies };
}
