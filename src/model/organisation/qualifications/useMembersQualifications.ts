/*
 * Reads one stretch of the members' qualifications, as given by `skip` and `take`, and returns it
 * with the total that the service counts.
 */
import { useRead } from '@/http/useRead';
import type { GetMembersQualificationsRequest } from './endpoints';
import { useMemberQualificationsApi } from './MemberQualificationsApi';

type CacheOptions = { enabled?: boolean; staleTime?: number; refetchInterval?: number };

/** What the members of the company hold. */
export function useMembersQualifications({
  request,
  cacheOptions,
}: {
  request: GetMembersQualificationsRequest;
  cacheOptions?: CacheOptions;
}) {
  const { getMembersQualifications } = useMemberQualificationsApi();
  // The cache options are spread last, so they win over what the query brings.
  const { data, isLoading, refresh } = useRead({
    ...getMembersQualifications.query(request),
    ...cacheOptions,
  });
  // Until there is data the list is empty and the total 0.
  return {
    memberQualifications: data?.membersQualifications ?? [],
    isLoading,
    reloadData: refresh,
    total: data?.total ?? 0,
  };
}
