import { useApiContext, useHttpClient } from '@/http/ApiContext';
import { useGroupId } from '@/model/organisation/useGroupId';
import { createSettingsCalls } from './createSettingsCalls';

export function useSettingsApi() {
  const httpClient = useHttpClient();
  const { apiUrl: baseURL } = useApiContext();
  const groupId = useGroupId();
  return createSettingsCalls(httpClient, async () => groupId, { baseURL });
}
