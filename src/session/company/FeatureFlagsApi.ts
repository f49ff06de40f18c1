import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import type { GroupFeatureFlag } from '@/model/organisation/Group';
import { useGroupId } from '@/model/organisation/useGroupId';
import { remember } from '@/model/remember';
import { moduleEndpoints } from './endpoints';

const featureFlagsKeys = remember((groupId: string) => ({
  getEnabledFeaturesForGroup: `/v1/groups/${groupId}/features`,
}));

export class FeatureFlagsApi extends Api<{ groupId: string }, ReturnType<typeof featureFlagsKeys>> {
  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/features`;
  }

  async getEnabledFeaturesForGroup(): Promise<GroupFeatureFlag[]> {
    const { features = [] } = await this.send(moduleEndpoints.getFeatures, { params: this.params });
    return features;
  }
}

export function useFeatureFlagsApi(): FeatureFlagsApi {
  const groupId = useGroupId();
  return useApi(FeatureFlagsApi, { groupId }, featureFlagsKeys(groupId));
}
