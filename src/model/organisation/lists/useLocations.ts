import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { locationService } from './locationService';

/** The open company's locations. */
export function useLocations({ enabled = true } = {}) {
  const read = useRead({
    queryKey: ['locations'],
    queryFn: locationService.getAll,
    enabled,
    ...seldomChanges,
  });
  return { ...read, locations: read.data ?? [] };
}
