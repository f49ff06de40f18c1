import { useRead } from '@/http/useRead';
import { memberService } from '@/model/organisation/members/memberService';
import { timeBanksKey } from './leaveKeys';

/** Tells how much a member has left of each kind of leave, where that is known. */
export function useAvailableLeave(memberId: string | undefined) {
  const { data: timeBanks } = useRead({
    queryKey: [timeBanksKey, memberId],
    queryFn: () => memberService.getTimeBanks(memberId ?? ''),
    enabled: !!memberId,
  });
  return (typeId: string | undefined): number | undefined => {
    const bank = typeId ? timeBanks?.[typeId] : undefined;
    return bank && bank.totalBank - bank.approvedHoursInFuture;
  };
}
