import { later } from '@/http/later';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { memberEndpoints } from './endpoints';
import { useMembersApi } from './MembersApi';

/** One member with the pending changes; nothing is asked without an id. `isLater` as in `later`. */
export function useMember(memberId = '', { isLater = false } = {}) {
  const api = useMembersApi();
  const load = () => api.getById(memberId);
  const { data: member, ...read } = useRead({
    queryKey: keyOf(memberEndpoints.get, memberId),
    queryFn: isLater ? later(load) : load,
    enabled: !!memberId,
  });
  return { member, isLoadingMember: read.isLoading, read };
}
