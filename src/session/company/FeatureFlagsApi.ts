/*
 * Asks the service for a company's feature flags and turns an answer without `features` into an
 * empty list.
 */
import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { moduleEndpoints } from './endpoints';

export class FeatureFlagsApi extends Api<InGroup> {
  getEnabledFeaturesForGroup = async () =>
    (await this.send(moduleEndpoints.getFeatures, {})).features ?? [];
}

export const useFeatureFlagsApi = () => useGroupApi(FeatureFlagsApi);
