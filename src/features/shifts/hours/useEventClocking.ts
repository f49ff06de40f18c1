import { operation } from '@/http/service';
import { useRead } from '@/http/useRead';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';

const getClocking = operation(clockingEndpoints.get);

/** What was clocked for a shift, in detail; nothing is asked without an id. */
export function useEventClocking(eventId: string) {
  const { data, error, isLoading, refresh } = useRead({
    ...getClocking.query(eventId),
    enabled: !!eventId,
  });
  return {
    clocking: data,
    error,
    isLoadingClocking: isLoading,
    refreshClocking: refresh,
  };
}
