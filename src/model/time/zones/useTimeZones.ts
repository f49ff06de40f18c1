import type { UseQueryOptions } from '@tanstack/react-query';
import { useRead } from '@/http/useRead';
import { labelTimeZones, type TimeZoneEntry } from './labelTimeZones';
import { useTimeZonesApi } from './TimeZonesApi';

type CacheOptions = Pick<UseQueryOptions<TimeZoneEntry[]>, 'staleTime' | 'refetchInterval'>;

/** The time zones of the world, as the service lists them and as labelled choices. */
export function useTimeZones({ cacheOptions }: { cacheOptions?: CacheOptions } = {}) {
  const api = useTimeZonesApi();
  const { data, isLoading, refresh } = useRead({
    ...cacheOptions,
    ...api.getTimeZones.query(),
  });
  const timeZones = data ?? [];
  return { timeZones, isLoading, reloadData: refresh, utcTimeZones: labelTimeZones(timeZones) };
}
