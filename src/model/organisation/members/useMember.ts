import { useQuery } from '@tanstack/react-query';
import { useMembersApi } from './MembersApi';

/** One member with the pending changes; nothing is asked without an id. */
export function useMember(memberId = '') {
  const { getById, keys } = useMembersApi();
  const { data: member, isLoading: isLoadingMember } = useQuery({
    queryKey: [keys?.getById(memberId)],
    queryFn: () => getById(memberId),
    enabled: !!memberId,
  });
  return { member, isLoadingMember };
}
