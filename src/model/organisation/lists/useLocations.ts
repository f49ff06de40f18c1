import { useQuery } from '@tanstack/react-query';
import { locationService } from './locationService';

/** The open company's locations. */
export function useLocations() {
  const { data: locations = [], isLoading } = useQuery({
    queryKey: ['locations'],
    queryFn: locationService.getAll,
  });
  return { locations, isLoading };
}
