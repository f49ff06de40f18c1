import { useQuery } from '@tanstack/react-query';
import { policyEndpoints } from '@/model/account/systemEndpoints';
import { httpClient } from '@/http/httpClients';

/** The published policies that a new account accepts; absent until they are loaded. */
export function useLatestPolicies() {
  const { data: latestPolicies } = useQuery({
    queryKey: ['latest-policies'],
    queryFn: () => httpClient.send(policyEndpoints.getLatestPolicies, {}),
  });
  return { latestPolicies };
}
