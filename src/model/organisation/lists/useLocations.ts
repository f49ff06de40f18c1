/*
 * Reads the company's locations, with an empty list until they arrive. The query stands apart from
 * the hook, so other code can use the same one.
 */
import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { locationService } from './locationService';

export const locationsQuery = {
  ...locationService.getAll.query(),
  ...seldomChanges,
};

/** The open company's locations. */
export function useLocations({ enabled = true } = {}) {
  const read = useRead({ ...locationsQuery, enabled });
  return { ...read, locations: read.data ?? [] };
}
