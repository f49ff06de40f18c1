import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useDivisionsApi } from './useDivisionsApi';

/** The open company's divisions. */
export function useDivisions() {
  const { getAll, keys } = useDivisionsApi();
  const { data: divisions = [], isLoading } = useRead({
    queryKey: [keys.getAll],
    queryFn: getAll,
    ...seldomChanges,
  });
  return { divisions, isLoadingDivisions: isLoading };
}
