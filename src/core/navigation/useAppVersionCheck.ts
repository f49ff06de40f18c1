/*
 * Asks the service for the versions of this platform, compares the minimum with the running app
 * and stores what came back. The comparison is made on every render from the query's data, so the
 * answer is false until data arrives. The stored values are written for use elsewhere and are not
 * read here.
 */
import { useQuery } from '@tanstack/react-query';
import { gt, valid } from 'semver';
import { useEffect } from 'react';
import { sessionEndpoints } from '@/core/api/endpoints';
import { useApiContext, useHttpClient } from '@/core/http/ApiContext';
import { reduceVersion } from '@/core/startup/appVersion';
import { platform } from '@/core/startup/platform';
import { storage } from '@/core/startup/storage';
import { useDeviceInfo } from '@/core/startup/useDeviceInfo';
import { useAppState } from '@/ui/useAppState';

/** Whether the service asks for a newer app; no answer, or one that is no version, asks for nothing. */
export function needsUpdate(appVersion: string | undefined, minimum: string | undefined): boolean {
  // valid gives null for anything that is not a version, a missing one included, and null ends in
  // false below.
  const current = valid(appVersion && reduceVersion(appVersion));
  // The comparison is strict: with a minimum of 2.4.0, version 2.3.9 must update and 2.4.0 need
  // not.
  return !!current && !!valid(minimum) && gt(minimum ?? '', current);
}

export function useAppVersionCheck() {
  const httpClient = useHttpClient();
  const { apiUrl: baseURL } = useApiContext();
  const { version } = useDeviceInfo();
  const isActive = useAppState() === 'active';

  const { data, isLoading } = useQuery({
    queryKey: ['app-version'],
    queryFn: async () => {
      const versions = await httpClient.send(sessionEndpoints.getVersions, {}, { baseURL });
      // A query function may not resolve with undefined, so a platform without an entry gives
      // null.
      return versions[platform] ?? null;
    },
    enabled: isActive,
  });

  useEffect(() => {
    // Without an answer the values stored by an earlier run stay in place.
    if (!data) return;
    void storage.setString('minVersion', data.minVersion);
    void storage.setString('suggestedVersion', data.suggestedVersion ?? '');
  }, [data]);

  return {
    needsForceUpdate: needsUpdate(version, data?.minVersion),
    isLoadingAppVersion: isLoading,
  };
}
