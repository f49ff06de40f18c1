/*
 * Reads the policies still to accept and sends the acceptance. Both halves meet in one cache entry
 * under the shared key, so accepting changes what readers of that key see.
 */
import { type Policy, policyEndpoints } from '@/model/account/systemEndpoints';
import { later } from '@/http/later';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { httpClient } from '@/http/httpClients';
import { queryClient } from '@/http/queryClient';
import { useWrite } from '@/http/useWrite';

const queryKey = keyOf(policyEndpoints.getPoliciesToConsent);

/** The policies that the person has still to accept; none until they are known. */
export function usePoliciesToConsent() {
  const { data: policiesToConsent = [], isLoading: isPending } = useRead({
    queryKey,
    queryFn: later(() => httpClient.send(policyEndpoints.getPoliciesToConsent, {})),
    retry: false,
    staleTime: Infinity,
  });
  const { run: consentPolicies, isRunning: isConsenting } = useWrite({
    mayRepeat: true,
    write: async (policyIds: string[]) => {
      await httpClient.send(policyEndpoints.consentPolicies, { body: { policyIds } });
      // Empties the list as soon as the service has accepted, before the list is read again. If
      // sending fails, this is not reached and the policies stay listed.
      queryClient.setQueryData<Policy[]>(queryKey, []);
    },
    invalidates: [queryKey],
  });
  return { policiesToConsent, isPending, consentPolicies, isConsenting };
}
