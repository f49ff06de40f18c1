import { useQueries } from '@tanstack/react-query';
import { useLocationsApi } from './LocationsApi';

/** The addresses of the locations' logos by location; null for a location without one. */
export function useLocationsLogos(locationIds: readonly string[]) {
  const { getLogoUrl } = useLocationsApi();
  const logos = useQueries({
    queries: locationIds.map((id) => ({
      queryKey: getLogoUrl.key(id),
      queryFn: async () => (await getLogoUrl(id)) || null,
      staleTime: Infinity,
    })),
  });
  const known = locationIds.flatMap((id, i) => {
    const url = logos[i]?.data;
    return url === undefined ? [] : [[id, url] as const];
  });
  return { locationsLogos: Object.fromEntries(known) };
}
