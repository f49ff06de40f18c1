import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { clockingService } from './clockingService';

/** Whether the member may start a shift that nobody planned by clocking in; false until it is known. */
export function useFromPunchEnabled() {
  const { data: fromPunchEnabled = false, isLoading } = useRead({
    queryKey: ['clocking-from-punch'],
    queryFn: clockingService.fromPunchEnabled,
    ...seldomChanges,
  });
  return { fromPunchEnabled, isLoading };
}
