/*
 * Reads the company's feature flags, asks for them again at an interval, and shares them through a
 * context. `useGroupFeatureFlag` reduces them to a yes or no for one flag.
 */
import { createContext, type PropsWithChildren, useContext } from 'react';
import { later } from '@/http/later';
import { seldomChanges } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import type { GroupFeatureFlag } from '@/model/organisation/Group';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { moduleEndpoints } from './endpoints';
import { useFeatureFlagsApi } from './FeatureFlagsApi';

type GroupFeatureFlags = {
  /** Absent until the service has answered. */
  featureFlagsForGroup?: GroupFeatureFlag[];
};

export const GroupFeatureFlagsContext = createContext<GroupFeatureFlags>({
  featureFlagsForGroup: [],
});

export function GroupFeatureFlagsContextProvider({ children }: PropsWithChildren) {
  const api = useFeatureFlagsApi();
  const { data: featureFlagsForGroup } = useRead({
    queryKey: keyOf(moduleEndpoints.getFeatures),
    queryFn: later(api.getEnabledFeaturesForGroup),
    refetchInterval: 5 * NUMBER_OF_MILLISECONDS_PER_MINUTE,
    ...seldomChanges,
  });
  return (
    <GroupFeatureFlagsContext value={{ featureFlagsForGroup }}>{children}</GroupFeatureFlagsContext>
  );
}

/**
 * False while the flags are still loading as well as when the flag is missing from the list.
 * Whoever must tell the two apart has to read `featureFlagsForGroup`, which is undefined only in
 * the first case below the provider.
 */
export const useGroupFeatureFlag = (flag: GroupFeatureFlag): boolean =>
  !!useContext(GroupFeatureFlagsContext).featureFlagsForGroup?.includes(flag);
