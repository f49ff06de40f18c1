import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useDivisionsApi } from './useDivisionsApi';

/** The open company's divisions. */
export function useDivisions() {
  const { getAll, keys } = useDivisionsApi();
  const read = useRead({
    queryKey: [keys.getAll],
    queryFn: getAll,
    ...seldomChanges,
  });
  return { ...read, divisions: read.data ?? [], isLoadingDivisions: read.isLoading };
}
