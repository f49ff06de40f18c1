import { useQuery } from '@tanstack/react-query';
import { locationService } from './locationService';

/** The open company's locations. */
export function useLocations({ enabled = true } = {}) {
  const { data: locations = [], isLoading } = useQuery({
    queryKey: ['locations'],
    queryFn: locationService.getAll,
    enabled,
  });
  return { locations, isLoading };
}
