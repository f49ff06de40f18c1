import { useRead } from '@/http/useRead';
import { memberService } from '@/model/organisation/members/memberService';

/** How much a member has left of each kind of leave. */
export function useAvailableLeave(memberId: string | undefined) {
  const read = useRead({
    ...memberService.getTimeBanks.query(memberId ?? ''),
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
