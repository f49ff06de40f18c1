import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { sessionEndpoints } from '@/model/account/endpoints';
import { useApiContext, useHttpClient } from '@/http/ApiContext';
import { later } from '@/http/later';
import { ofDevice } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { needsUpdate } from '@/startup/needsUpdate';
import { platform } from '@/startup/platform';
import { storage } from '@/startup/storage';
import { useDeviceInfo } from '@/session/useDeviceInfo';
import { useAppState } from '@/ui/useAppState';

export function useAppVersionCheck() {
  const httpClient = useHttpClient();
  const { apiUrl: baseURL } = useApiContext();
  const { version } = useDeviceInfo();
  const isActive = useAppState() === 'active';

  const { data, isLoading } = useQuery({
    queryKey: keyOf(sessionEndpoints.getVersions),
    queryFn: later(async () => {
      const versions = await httpClient.send(sessionEndpoints.getVersions, {}, { baseURL });
      return versions[platform] ?? null;
    }),
    enabled: isActive,
    meta: ofDevice,
  });

  useEffect(() => {
    if (!data) return;
    void storage.setStrings({
      minVersion: data.minVersion ?? '',
      suggestedVersion: data.suggestedVersion ?? '',
    });
  }, [data]);

  return {
    needsForceUpdate: needsUpdate(version, data?.minVersion),
    isLoadingAppVersion: isLoading,
  };
}
