import { useRead } from '@/http/useRead';
import { clockingService } from './clockingService';

/** What the running shift has earned so far. */
export function useClockingStatus(eventId = '') {
  const { data: clockingStatus } = useRead({
    queryKey: ['clockingStatus', eventId],
    queryFn: () => clockingService.getStatus(eventId),
    enabled: !!eventId,
  });
  return { clockingStatus };
}
