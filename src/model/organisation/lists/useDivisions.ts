/*
 * Reads the divisions through the Api bound to the group and gives an empty list until the data is
 * there.
 */
import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useDivisionsApi } from './useDivisionsApi';

/** The open company's divisions. */
export function useDivisions() {
  const { getAll } = useDivisionsApi();
  const read = useRead({ ...getAll.query(), ...seldomChanges });
  return { ...read, divisions: read.data ?? [], isLoadingDivisions: read.isLoading };
}
