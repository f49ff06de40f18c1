import { useRead } from '@/http/useRead';
import { memberService } from '@/model/organisation/members/memberService';
import { timeBanksKey } from './leaveKeys';

/** How much a member has left of each kind of leave. */
export function useAvailableLeave(memberId: string | undefined) {
  const read = useRead({
    queryKey: [timeBanksKey, memberId],
    queryFn: () => memberService.getTimeBanks(memberId ?? ''),
    enabled: !!memberId,
  });
  return {
    ...read,
    getAvailable(typeId: string | undefined): number | undefined {
      const bank = typeId ? read.data?.[typeId] : undefined;
      return bank && bank.totalBank - bank.approvedHoursInFuture;
    },
  };
}
