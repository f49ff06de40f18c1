import { later } from '@/http/later';
import { ofPerson, seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useGroupId } from '@/model/organisation/useGroupId';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { groupService } from './groupService';

/** The address of a company's logo. */
export const groupLogoQuery = (groupId = '') => ({
  queryKey: groupService.getGroupLogoUrl.key(groupId),
  queryFn: later(() => groupService.getGroupLogoUrl(groupId)),
  enabled: !!groupId,
  // The list of companies has asked for it before the company opens.
  meta: ofPerson,
  ...seldomChanges,
});

/** The address of the open company's logo, "" until there is one. */
export function useCurrentGroupLogo() {
  const groupId = useGroupId();
  const { data, isLoading } = useRead({
    ...groupLogoQuery(groupId),
    refetchInterval: 30 * NUMBER_OF_MILLISECONDS_PER_MINUTE,
  });
  return { isLoadingGroupLogo: isLoading, groupLogoUrl: data ?? '' };
}
