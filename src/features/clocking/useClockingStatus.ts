import { useRead } from '@/http/useRead';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { clockingService } from './clockingService';

/** What the running shift has earned so far, minute by minute. */
export function useClockingStatus(eventId = '') {
  const { data: clockingStatus } = useRead({
    ...clockingService.getStatus.query(eventId),
    enabled: !!eventId,
    whileFocused: true,
    refetchInterval: NUMBER_OF_MILLISECONDS_PER_MINUTE,
  });
  return { clockingStatus };
}
