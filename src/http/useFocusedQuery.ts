import { useIsFocused } from '@react-navigation/native';
import { type QueryKey, useQuery, type UseQueryOptions } from '@tanstack/react-query';

/** A query that runs while its screen is in front, and asks anew each time the screen comes back. */
export function useFocusedQuery<Answer, Data = Answer, Key extends QueryKey = QueryKey>({
  enabled = true,
  ...options
}: Omit<UseQueryOptions<Answer, Error, Data, Key>, 'enabled' | 'staleTime'> & {
  enabled?: boolean;
}) {
  const isFocused = useIsFocused();
  return useQuery({ ...options, staleTime: 0, enabled: enabled && isFocused });
}
