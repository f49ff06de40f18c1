import { useRead } from '@/http/useRead';
import { useMembersApi } from './MembersApi';

/** One member with the pending changes; nothing is asked without an id. */
export function useMember(memberId = '') {
  const api = useMembersApi();
  const { data: member, ...read } = useRead({
    queryKey: [memberId && api.keys.getById(memberId)],
    queryFn: () => api.getById(memberId),
    enabled: !!memberId,
  });
  return { member, isLoadingMember: read.isLoading, read };
}
