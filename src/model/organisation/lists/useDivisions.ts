import { useQuery } from '@tanstack/react-query';
import { useDivisionsApi } from './useDivisionsApi';

/** The open company's divisions. Once a request has failed nobody waits for them, though it is repeated. */
export function useDivisions() {
  const { getAll, keys } = useDivisionsApi();
  const {
    data: divisions = [],
    isLoading,
    failureCount,
  } = useQuery({ queryKey: [keys.getAll], queryFn: getAll });
  return { divisions, isLoadingDivisions: isLoading && failureCount === 0 };
}
