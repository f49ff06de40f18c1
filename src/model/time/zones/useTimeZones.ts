import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { labelTimeZones, type TimeZoneEntry } from './labelTimeZones';
import { useTimeZonesApi } from './TimeZonesApi';

type CacheOptions = Omit<UseQueryOptions<TimeZoneEntry[]>, 'queryKey' | 'queryFn'>;

/** The time zones of the world, as the service lists them and as labelled choices. */
export function useTimeZones({ cacheOptions }: { cacheOptions?: CacheOptions } = {}) {
  const api = useTimeZonesApi();
  const { data, isLoading, refetch } = useQuery({
    ...cacheOptions,
    queryKey: [api.keys.timeZoneBase],
    queryFn: () => api.getTimeZones(),
  });
  const timeZones = data ?? [];
  return { timeZones, isLoading, reloadData: refetch, utcTimeZones: labelTimeZones(timeZones) };
}
