import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { locationService } from './locationService';

/** The areas of one location, or of "all"; nothing is asked without either. */
export function useSubLocations(locationId?: string) {
  const read = useRead({
    ...(locationId === 'all'
      ? locationService.getAllSublocations.query()
      : locationService.getSublocations.query(locationId ?? '')),
    enabled: !!locationId,
    ...seldomChanges,
  });
  return { ...read, subLocations: read.data ?? [] };
}
