import { useQuery } from '@tanstack/react-query';
import { policyEndpoints } from '@/core/api/systemEndpoints';
import { httpClient } from '@/core/http/httpClients';

/** The published policies that a new account accepts; absent until they are loaded. */
export function useLatestPolicies() {
  const { data: latestPolicies } = useQuery({
    queryKey: ['latest-policies'],
    queryFn: () => httpClient.send(policyEndpoints.getLatestPolicies, {}),
  });
  return { latestPolicies };
}
